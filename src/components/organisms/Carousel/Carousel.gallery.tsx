/*
 * Shows the carousel in the gallery twice: with seven tiles, more than fit at any window width, so
 * that the link to all appears, and with a single tile.
 */
import { getSamplePicture } from '@/components/gallery/getSamplePicture'
import { Carousel } from './Carousel'

const titles = [
  'Summer party on the roof',
  'Blood donation',
  'Yoga before work',
  'How to repair a bicycle',
  'First aid for beginners',
  'Guided tour of the new laboratory and its cleanrooms',
  'Choir practice',
]

/**
 * The title serves as id and so as the key of the list item: no two titles may be equal.
 */
const items = titles.map((title, index) => ({
  id: title,
  title,
  description: `${index + 3} July, 17:00`,
  linkPath: `/events/${index}`,
  imgInfo: { src: getSamplePicture(index), alt: '' },
}))

export const gallery = {
  title: 'Carousel',
  states: {
    'More than fit': () => (
      <Carousel
        id="carousel_Events"
        title="Events &amp; courses"
        linkText="See all"
        linkPath="/events"
        items={items}
        tilesStyle="large"
      />
    ),
    'A single one': () => (
      <Carousel id="carousel_News" title="News" items={items.slice(0, 1)} tilesStyle="large" />
    ),
  },
}
