import type { MenuSelectorItem } from '../../types/MenuSelectorItem'
import { FacilityPicture } from '../FacilityPicture/FacilityPicture'

/** The menu's own picture, or that of its restaurant. */
export const MenuPicture = ({ menu, facility }: MenuSelectorItem) => (
  <FacilityPicture facility={facility} image={menu.logoUrl} />
)
