/*
 * Shows the first events in a carousel, as tiles that link to their details. Events and failure
 * come in as props; undefined events stay undefined on their way to the carousel, so that it can
 * tell waiting from an empty list. The names for today and tomorrow are made once per render and
 * shared by the tiles.
 */
import { ArrowRightIcon } from '@/components/atoms/Icons/ArrowRightIcon'
import { ReceiptIcon } from '@/components/atoms/Icons/ReceiptIcon'
import { PlaceholderPicture } from '@/components/atoms/Pictures/PlaceholderPicture'
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
import { mostTiles } from '@/components/organisms/Carousel/mostTiles'
import { WidgetCarousel } from '@/components/organisms/Carousel/WidgetCarousel'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { getDayName } from '@/helpers/dates/getDayName'
import { useToday } from '@/helpers/dates/useToday'
import { capitalize } from '@/helpers/languages/capitalize'
import type { LangProps } from '@/helpers/languages/types'
import { fillPath } from '@/helpers/navigation/fillPath'
import { moduleId, pagePaths } from '../../config'
import { withLang } from '../../context/withLang'
import { getNextDay } from '../../helpers/getNextDay'
import type { EventItem } from '../../types/EventItem'

interface WidgetProps extends LangProps<'Events', 'Widget'> {
  /** Absent until they are known. */
  events: EventItem[] | undefined
  /**
   * Separate from events, because absent events alone don't tell whether they are still on their
   * way.
   */
  hasFailed: boolean
}

/**
 * The result of useToday isn't used: the call is there to render again when the day changes.
 */
const View = ({ events, hasFailed, label, languageCode }: WidgetProps) => {
  // At midnight they get other names.
  useToday()
  const dayNames = { today: label('today', capitalize), tomorrow: label('tomorrow', capitalize) }
  const seeMore = label('see more (as in see more details for this item)', capitalize)
  // The arrow has the same path as the tile, so both lead to one page.
  const toTile = (event: EventItem): TileItem => {
    const linkPath = fillPath(pagePaths.EventDetails, { id: event.id })
    // Can be empty when no day is left to come; the tile then has no description.
    const day = getNextDay(event)
    return {
      id: event.id,
      title: event.title,
      description: day && getDayName(day, dayNames, languageCode),
      imgElement: <StoredImage id={event.images?.[0]} fallback={<PlaceholderPicture />} />,
      linkPath,
      highlightedActions: [{ element: <ArrowRightIcon title={seeMore} />, linkPath }],
    }
  }
  // The list is cut to mostTiles before mapping, so no tiles are made in vain. The events are
  // taken in the order given, without sorting.
  return (
    <WidgetCarousel
      id={`carousel_${moduleId}`}
      title={label('Ref: Carousel title')}
      linkText={label('see all (as in see all items)', capitalize)}
      linkPath={pagePaths.Module}
      items={events?.slice(0, mostTiles).map(toTile)}
      hasFailed={hasFailed}
      placeholder={{ icon: <ReceiptIcon />, title: label('No info yet, come back later') }}
    />
  )
}

export const Widget = withLang(['Widget'])(View)
