/*
 * Shows stored images inside a card tile: one that loads, one whose address holds no picture, and
 * one without an id. The first two go straight to ImageWithFallback, so no back end is needed.
 */
import { getSamplePicture } from '@/components/gallery/getSamplePicture'
import { CardTile } from '@/components/organisms/CardTile/CardTile'
import { DishPlaceholderPicture } from '../Pictures/DishPlaceholderPicture'
import { ImageWithFallback } from './ImageWithFallback'
import { StoredImage } from './StoredImage'

const fallback = <DishPlaceholderPicture />

/**
 * Returns a component rather than an element, as the gallery renders each state itself.
 */
const show = (src: string) => () => (
  <CardTile
    title="Soup of the day"
    imgElement={<ImageWithFallback imgInfo={{ src }} imgElement={fallback} />}
  />
)

export const gallery = {
  title: 'Stored image',
  states: {
    There: show(getSamplePicture(8)),
    Broken: show('data:,'),
    'None at all': () => (
      <CardTile
        title="Soup of the day"
        imgElement={<StoredImage id={undefined} fallback={fallback} />}
      />
    ),
  },
}
