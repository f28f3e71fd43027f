/*
 * Shows one content page: a header with picture and name, then the address card, then the text.
 * The title comes from the navigation and stands outside `Loadable`, so it doesn't depend on the
 * page having arrived.
 */
import { Card } from '@/components/atoms/Card/Card'
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
import { Title, TitleSize, TitleTag } from '@/components/atoms/Title/Title'
import { MarkdownContent } from '@/components/molecules/MarkdownContent/MarkdownContent'
import { Layout } from '@/components/templates/Layout/Layout'
import { MainWidth } from '@/components/templates/Layout/MainWidth'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import type { ContentPageItem } from '../../types/ContentPageItem'
import { AddressCard } from './AddressCard'
import styles from './Details.module.css'

interface DetailsProps {
  /** What the navigation calls the page. */
  navItemName: string
  /**
   * Its fields are spread into `Loadable`, which hands the page to the function inside.
   */
  contentPage: Fetched<ContentPageItem>
}

/**
 * `markdownHtml` only decides whether there is a text card; what gets rendered is `markdown`. A
 * page with an empty `markdownHtml` therefore shows no text, even if its `markdown` has some.
 */
const View = ({ navItemName, contentPage, label, languageCode }: DetailsProps & LangProps) => (
  <TitledPage title={label(runtimeKey(navItemName))} hasBackLink={false}>
    <Loadable {...contentPage}>
      {page => (
        <Layout
          mainWidth={MainWidth.WIDE}
          topContent={
            <div className={styles.header}>
              <StoredImage id={page.contentImageId} alt={page.name} className={styles.picture} />
              <Title tag={TitleTag.H1} size={TitleSize.HEADLINES}>
                {page.name}
              </Title>
            </div>
          }
        >
          <AddressCard page={page} label={label} />
          {page.markdownHtml && (
            <Card>
              <MarkdownContent language={languageCode}>{page.markdown}</MarkdownContent>
            </Card>
          )}
        </Layout>
      )}
    </Loadable>
  </TitledPage>
)

/**
 * The wrapper supplies `label` and `languageCode`, so callers pass only `DetailsProps`.
 */
export const Details = withModuleLang()(View)
