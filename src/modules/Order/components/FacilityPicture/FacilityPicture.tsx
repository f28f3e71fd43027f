import { ImageWithFallback } from '@/components/atoms/ImageWithFallback/ImageWithFallback'
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
import { isValidWebAddress } from '@/helpers/links/isValidWebAddress'
import { getFacilityType } from '@/modules/Facilities/api/getFacilityType'
import { FacilityTypePicture } from '@/modules/Facilities/context/FacilityTypePicture'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { FacilityType } from '@/modules/Facilities/types/FacilityType'

interface FacilityPictureProps {
  /** The site may have it no longer. */
  facility?: Facility
  /** Comes before the restaurant's own. */
  image?: string
}

/** Pictures of restaurants are named by id or by address. */
export const FacilityPicture = ({ facility, image }: FacilityPictureProps) => {
  const picture = image || facility?.images?.[0]
  const type = facility ? getFacilityType(facility) : FacilityType.FoodRetail
  const fallback = <FacilityTypePicture type={type} />
  return picture && isValidWebAddress(picture) ? (
    <ImageWithFallback imgInfo={{ src: picture }} imgElement={fallback} />
  ) : (
    <StoredImage id={picture} fallback={fallback} />
  )
}
