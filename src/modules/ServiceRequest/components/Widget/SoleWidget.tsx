/*
 * Lays out the home page section for a site where requests are the one service: a button for a
 * request at this site, one for a request elsewhere, and the recent requests as tiles. Widget
 * renders it with at least one item, so there is no text for an empty list. It takes label from
 * Widget too, and so relies on the texts of 'Widget'.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { Title, TitleTag } from '@/components/atoms/Title/Title'
import { TilesList } from '@/components/organisms/TilesList/TilesList'
import type { TileItem } from '@/components/organisms/TilesList/types'
import type { Label, TextKey } from '@/helpers/languages/types'
import { switchSiteWithRedirect } from '@/modules/Sites/api/switchSiteWithRedirect'
import { pagePaths } from '../../config'
import styles from './Widget.module.css'

interface SoleWidgetProps {
  items: TileItem[]
  siteName: string
  onCreate: () => void
  label: Label<TextKey<'ServiceRequest', 'Widget'>>
}

/**
 * The second button does not use onCreate, as the site has to change first: it hands the path for
 * creation to switchSiteWithRedirect.
 */
export const SoleWidget = ({ items, siteName, onCreate, label }: SoleWidgetProps) => (
  <section className={styles.widget}>
    <Title tag={TitleTag.H2}>{label('Ref: Carousel title')}</Title>
    <p>{label('Ref: Request service on', { replace: { 'site name': siteName } })}</p>
    <Button onClick={onCreate}>{label('Ref: Sole widget CTA label')}</Button>
    <p>{label('Ref: Request service elsewhere')}</p>
    <Button look={ButtonLook.SECONDARY} onClick={() => switchSiteWithRedirect(pagePaths.Create)}>
      {label('Switch site')}
    </Button>
    <Title tag={TitleTag.H2}>{label('Ref: Recent requests')}</Title>
    <TilesList items={items} />
  </section>
)
