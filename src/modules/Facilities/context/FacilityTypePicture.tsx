/*
 * Picks the drawing that belongs to a type of facility.
 */
import { FoodNonRetailPicture } from '@/components/atoms/Pictures/FoodNonRetailPicture'
import { FoodRetailPicture } from '@/components/atoms/Pictures/FoodRetailPicture'
import { NonFoodNonRetailPicture } from '@/components/atoms/Pictures/NonFoodNonRetailPicture'
import { NonFoodRetailPicture } from '@/components/atoms/Pictures/NonFoodRetailPicture'
import { FacilityType } from '../types/FacilityType'

/**
 * Needs an entry for each `FacilityType`, since the lookup below has no fallback. `Undefined` and
 * `ConferenceCatering` have no drawing of their own and share the one for neither food nor retail.
 */
const pictures = {
  [FacilityType.Undefined]: NonFoodNonRetailPicture,
  [FacilityType.FoodRetail]: FoodRetailPicture,
  [FacilityType.FoodNonRetail]: FoodNonRetailPicture,
  [FacilityType.NonFoodNonRetail]: NonFoodNonRetailPicture,
  [FacilityType.NonFoodRetail]: NonFoodRetailPicture,
  [FacilityType.ConferenceCatering]: NonFoodNonRetailPicture,
}

/** Stands where a facility has no picture of its own. */
export const FacilityTypePicture = ({ type }: { type: FacilityType }) => {
  // The capital letter matters: JSX would take a lowercase name for an HTML tag.
  const Picture = pictures[type]
  return <Picture />
}
