/*
 * Translates the back end's name for a type of facility into the app's own enum.
 */
import { getOwn } from '@/helpers/records/getOwn'
import type { Facility } from '../types/Facility'
import { FacilityType } from '../types/FacilityType'

/** As the back end names them. */
export const FACILITY_TYPE: Record<string, FacilityType> = {
  'Food - Non-retail': FacilityType.FoodNonRetail,
  'Food - Retail': FacilityType.FoodRetail,
  'Non-food - Non-retail': FacilityType.NonFoodNonRetail,
  'Non-food - Retail': FacilityType.NonFoodRetail,
  'Conference Catering': FacilityType.ConferenceCatering,
}

/**
 * A facility without a type and one whose name the table lacks both come out as `Undefined`, so
 * callers needn't check for nothing.
 */
export const getFacilityType = ({ facilityType }: Pick<Facility, 'facilityType'>) =>
  getOwn(FACILITY_TYPE, facilityType?.name ?? '') ?? FacilityType.Undefined
