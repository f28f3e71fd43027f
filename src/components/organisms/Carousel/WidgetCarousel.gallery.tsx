/*
 * Shows the carousel of the home page in four states, which follow from two values: the items,
 * where undefined means not known yet and an empty list means none, and whether getting them
 * failed.
 */
import { ReceiptIcon } from '@/components/atoms/Icons/ReceiptIcon'
import { getSamplePicture } from '@/components/gallery/getSamplePicture'
import type { TileItem } from '@/components/organisms/TilesList/types'
import { WidgetCarousel } from './WidgetCarousel'

const items = ['Yoga before work', 'How to repair a bicycle, and how to keep it'].map(
  (title, index) => ({
    id: title,
    title,
    description: 'Tomorrow',
    linkPath: `/events/${index}`,
    imgInfo: { src: getSamplePicture(index), alt: '' },
  }),
)

/**
 * Gives back a component, not an element, as the gallery's states are functions.
 */
const show =
  (known: TileItem[] | undefined, hasFailed = false) =>
  () => (
    <WidgetCarousel
      id="carousel_Events"
      title="Events"
      items={known}
      hasFailed={hasFailed}
      placeholder={{ icon: <ReceiptIcon />, title: 'No info yet, come back later' }}
    />
  )

export const gallery = {
  title: 'WidgetCarousel',
  states: {
    Filled: show(items),
    Waiting: show(undefined),
    Empty: show([]),
    Failed: show(undefined, true),
  },
}
