import { CardTile } from '@/components/organisms/CardTile/CardTile'
import { Tile } from '@/components/organisms/Tile/Tile'
import { TileVariant } from '@/components/organisms/Tile/TileVariant'
import { DishPlaceholderPicture } from './DishPlaceholderPicture'
import { FacilityPlaceholderPicture } from './FacilityPlaceholderPicture'
import { FoodNonRetailPicture } from './FoodNonRetailPicture'
import { FoodRetailPicture } from './FoodRetailPicture'
import { NonFoodNonRetailPicture } from './NonFoodNonRetailPicture'
import { NonFoodRetailPicture } from './NonFoodRetailPicture'
import { PlaceholderPicture } from './PlaceholderPicture'

const pictures = {
  News: PlaceholderPicture,
  'A dish': DishPlaceholderPicture,
  'A place': FacilityPlaceholderPicture,
  Restaurant: FoodNonRetailPicture,
  'Coffee bar': FoodRetailPicture,
  Shop: NonFoodRetailPicture,
  Reception: NonFoodNonRetailPicture,
}

export const gallery = {
  title: 'Pictures',
  states: {
    'In a tile': () =>
      Object.entries(pictures).map(([title, Picture]) => (
        <CardTile key={title} title={title} imgElement={<Picture />} linkPath="/" />
      )),
    'In a wide box': () =>
      Object.entries(pictures).map(([title, Picture]) => (
        <Tile key={title} variant={TileVariant.BIG} title={title} image={<Picture />} />
      )),
  },
}
