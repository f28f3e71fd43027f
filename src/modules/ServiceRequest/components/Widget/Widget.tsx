/*
 * Shows the recent requests on the home page together with a button for a new one. View turns the
 * first requests into tiles and then picks one of three outcomes: nothing at all, SoleWidget, or
 * the carousel. The carousel covers whatever the first two leave over, including loading, failure
 * and an empty list, and tells these apart by items and hasFailed.
 */
import { Button, ButtonLook } from '@/components/atoms/Button/Button'
import { ChevronRightIcon } from '@/components/atoms/Icons/ChevronRightIcon'
import { ToolIcon } from '@/components/atoms/Icons/ToolIcon'
import { mostTiles } from '@/components/organisms/Carousel/mostTiles'
import { WidgetCarousel } from '@/components/organisms/Carousel/WidgetCarousel'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { formatDateTimeWithWeekday } from '@/helpers/dates/formatDateTimeWithWeekday'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { appHistory } from '@/helpers/navigation/appHistory'
import { moduleId, pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import { toRequestTile } from '../../helpers/toRequestTile'
import type { ServiceRequestItem } from '../../types/ServiceRequestItem'
import { StatusBadge } from '../StatusBadge/StatusBadge'
import { SoleWidget } from './SoleWidget'
import styles from './Widget.module.css'

interface WidgetProps {
  /** Absent until they are known. */
  serviceRequests: ServiceRequestItem[] | undefined
  /**
   * Tells a reading that failed from one that is still going on, since serviceRequests can be
   * undefined in both cases.
   */
  hasFailed: boolean
  siteName: string
  /** The site offers nothing else, so that the home page is all about requests. */
  isSoleService: boolean
}

/**
 * Used by both layouts, so that their buttons lead to the same page.
 */
const create = () => appHistory.push(pagePaths.Create)

const View = ({
  serviceRequests,
  hasFailed,
  siteName,
  isSoleService,
  label,
  languageCode,
}: WidgetProps & LangProps<'ServiceRequest', 'Widget'>) => {
  const seeMore = <ChevronRightIcon title={label('See more')} />
  // Stays undefined while the requests are unknown, which is not the same as an empty array: the
  // conditions below and the carousel depend on the difference. The order of the requests is kept
  // as given.
  const items = serviceRequests?.slice(0, mostTiles).map((request): TileItem => {
    // The chevron takes over the link of its tile, so both lead to the same page.
    const tile = toRequestTile(request, label, languageCode)
    return { ...tile, highlightedActions: [{ element: seeMore, linkPath: tile.linkPath }] }
  })
  // Which layout a sole service gets depends on whether there are requests. Rendering nothing
  // until then keeps the carousel from appearing first and being replaced by SoleWidget. A failure
  // passes on to the carousel, which is given hasFailed.
  if (isSoleService && !items && !hasFailed) return null
  // A length of 0 fails this test, so even a sole service gets the carousel with its placeholder
  // when there are no requests.
  if (isSoleService && items?.length) {
    return <SoleWidget items={items} siteName={siteName} onCreate={create} label={label} />
  }
  // The usualTile is made up from the current time and a dash as status; it does not stand for one
  // of the user's requests.
  return (
    <section className={styles.widget}>
      <WidgetCarousel
        id={`carousel_${moduleId}`}
        title={label('Ref: Carousel title')}
        linkText={label('see all (as in see all items)', capitalize)}
        linkPath={pagePaths.Module}
        items={items}
        hasFailed={hasFailed}
        usualTile={{
          description: formatDateTimeWithWeekday(new Date(), languageCode),
          addendum: <StatusBadge status="open" displayStatus="–" />,
        }}
        placeholder={{
          icon: <ToolIcon />,
          title: label('Make your first service request'),
        }}
      />
      <Button look={ButtonLook.SECONDARY} onClick={create}>
        {label('Create new request')}
      </Button>
    </section>
  )
}

export const Widget = withLang(['Widget'])(View)
