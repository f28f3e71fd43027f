/** What a place offers: `getFacilityType` reads it from the record. */
export const FacilityType = {
  Undefined: 0,
  FoodRetail: 1,
  FoodNonRetail: 2,
  NonFoodNonRetail: 3,
  NonFoodRetail: 4,
  ConferenceCatering: 5,
} as const

export type FacilityType = (typeof FacilityType)[keyof typeof FacilityType]
