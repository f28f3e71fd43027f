/*
 * Picks the picture that stands for a restaurant: the given image, else the first of the
 * facility's own, else a drawing for its type.
 */
import { StoredImage } from '@/components/atoms/StoredImage/StoredImage'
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

export const FacilityPicture = ({ facility, image }: FacilityPictureProps) => {
  // Without a facility there is no type to read, so the drawing is that of food retail.
  const type = facility ? getFacilityType(facility) : FacilityType.FoodRetail
  return (
    <StoredImage
      id={image || facility?.images?.[0]}
      fallback={<FacilityTypePicture type={type} />}
    />
  )
}
