/*
 * Shows the categories of a site as a list of links. `Loadable` receives the fetched value and
 * hands the list to the function inside it, where `toRow` turns each category into a row that
 * leads to its own page. An empty list gets a message and a button to the home page instead of an
 * empty card.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Card } from '@/components/atoms/Card/Card'
import { FaqIcon } from '@/components/atoms/Icons/FaqIcon'
import { InfoMessage } from '@/components/atoms/InfoMessage/InfoMessage'
import { List } from '@/components/organisms/List/List'
import { Layout } from '@/components/templates/Layout/Layout'
import { LayoutBehaviorType } from '@/components/templates/Layout/LayoutBehaviorType'
import { MainWidth } from '@/components/templates/Layout/MainWidth'
import { type Fetched, Loadable } from '@/components/templates/Loadable/Loadable'
import { TitledPage } from '@/components/templates/TitledPage/TitledPage'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { fillPath } from '@/helpers/navigation/fillPath'
import { pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import type { FaqCategoryItem } from '../../types/FaqCategoryItem'

interface FaqCategoriesProps {
  categories: Fetched<FaqCategoryItem[]>
}

/**
 * Category 2 becomes a row with the id `'2'`, as rows take text, and a path filled with the same
 * 2, which the details page turns back into a number.
 */
const toRow = ({ faqCategoryId, name }: FaqCategoryItem) => ({
  id: String(faqCategoryId),
  label: name,
  path: fillPath(pagePaths.FaqCategory, { faqCategoryId }),
})

/**
 * The list can be empty without any error: `FaqAnswer` falls back to `[]` when the answer has no
 * usable categories.
 */
const View = ({ categories, label }: FaqCategoriesProps & LangProps<'Faq', 'FaqCategories'>) => (
  <TitledPage title={label('Ref: Page title')} hasBackLink={false}>
    <Loadable {...categories}>
      {list =>
        list.length > 0 ? (
          <Layout mainWidth={MainWidth.WIDE}>
            <Card>
              <List items={list.map(toRow)} />
            </Card>
          </Layout>
        ) : (
          <Layout layoutBehaviorType={LayoutBehaviorType.SuccessPage}>
            <InfoMessage
              icon={<FaqIcon className="service_icon" />}
              title={label('Ref: Missing Faq')}
              button={
                <Button look={ButtonLook.SECONDARY} onClick={() => appHistory.push('/')}>
                  {label('Ref: Go to home page')}
                </Button>
              }
            />
          </Layout>
        )
      }
    </Loadable>
  </TitledPage>
)

export const FaqCategories = withLang(['FaqCategories'])(View)
