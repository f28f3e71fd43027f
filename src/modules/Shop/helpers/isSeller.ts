import { getFacilityType } from '@/modules/Facilities/api/getFacilityType'
import type { Facility } from '@/modules/Facilities/types/Facility'
import { FacilityType } from '@/modules/Facilities/types/FacilityType'

const retail: FacilityType[] = [FacilityType.FoodRetail, FacilityType.NonFoodRetail]

/** Retail has ways of its own to sell: one can't order there ahead. */
export const isSeller = (facility: Facility) => !retail.includes(getFacilityType(facility))
