/*
 * Draws one event of the list as a tile that links to its details page, with place and times as
 * the description, a share action and, where stars are in use, a star in the corner. It holds no
 * state: clicks are passed up with the whole event, and the star is drawn from isUserInterested.
 */
import { ShareIcon } from '@/components/atoms/Icons/ShareIcon'
import { StarFilledIcon } from '@/components/atoms/Icons/StarFilledIcon'
import { StarOutlinedIcon } from '@/components/atoms/Icons/StarOutlinedIcon'
import { PlaceholderPicture } from '@/components/atoms/Pictures/PlaceholderPicture'
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
import { WholeTexts } from '@/components/atoms/WholeTexts/WholeTexts'
import { Tile } from '@/components/organisms/Tile/Tile'
import type { Label, TextKey } from '@/helpers/languages/types'
import { fillPath } from '@/helpers/navigation/fillPath'
import { pagePaths } from '../../config'
import { formatTimes } from '../../helpers/formatTimes'
import type { EventItem } from '../../types/EventItem'
import styles from './EventTile.module.css'

type EventsLabel = Label<TextKey<'Events', 'EventsList'>>

interface EventTileProps {
  event: EventItem
  /** Absent where events have no stars. */
  onStarClick?: (event: EventItem) => void
  /**
   * Gets the whole event, from which the list takes id and title for the link to share.
   */
  onShare: (event: EventItem) => void
  label: EventsLabel
}

/**
 * The icon's title tells both the present state and what a click does, so the meaning doesn't hang
 * on the shape alone.
 */
const Star = ({
  isUserInterested,
  label,
}: Pick<EventItem, 'isUserInterested'> & { label: EventsLabel }) =>
  isUserInterested ? (
    <StarFilledIcon title={label('Currently interested. Toggle interest.')} />
  ) : (
    <StarOutlinedIcon title={label('Currently not interested. Toggle interest.')} />
  )

/**
 * Without onStarClick the corner stays empty, and the optional call makes a corner click do
 * nothing. The dot sits inside the span of the times, so it moves with them when they wrap below
 * the place, and it is left out when there is no place to separate from.
 */
export const EventTile = ({ event, onStarClick, onShare, label }: EventTileProps) => {
  const { id, title, location, images, isUserInterested } = event
  return (
    <Tile
      title={title}
      description={
        <span className={styles.facts}>
          {location && <b>{location}</b>}
          <span className={styles.times}>
            {location && <span className={styles.dot}>{' • '}</span>}
            <WholeTexts texts={formatTimes(event, label)} />
          </span>
        </span>
      }
      image={<StoredImage id={images?.[0]} fallback={<PlaceholderPicture />} />}
      linkPath={fillPath(pagePaths.EventDetails, { id })}
      cornerContent={onStarClick && <Star isUserInterested={isUserInterested} label={label} />}
      onCornerClick={() => onStarClick?.(event)}
      actions={[{ name: label('Ref:Share'), icon: <ShareIcon />, onClick: () => onShare(event) }]}
    />
  )
}
