import { ImageWithFallback } from '@/components/atoms/ImageWithFallback/ImageWithFallback'
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
import { isValidWebAddress } from '@/helpers/links/isValidWebAddress'
import { getFacilityType } from '@/modules/Facilities/api/getFacilityType'
import { FacilityTypePicture } from '@/modules/Facilities/context/FacilityTypePicture'
import type { MenuSelectorItem } from '../../types/MenuSelectorItem'

/** The menu's own picture, or that of its restaurant. */
export const MenuPicture = ({ menu, facility }: MenuSelectorItem) => {
  const image = menu.logoUrl || facility.images?.[0]
  const fallback = <FacilityTypePicture type={getFacilityType(facility)} />
  return image && isValidWebAddress(image) ? (
    <ImageWithFallback imgInfo={{ src: image }} imgElement={fallback} />
  ) : (
    <StoredImage id={image} fallback={fallback} />
  )
}
