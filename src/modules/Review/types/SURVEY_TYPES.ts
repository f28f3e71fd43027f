/** There is one list of questions for places, and one for dishes. */
export const SURVEY_TYPES = { OUTLET: 'Outlet', FOOD_ITEM: 'FoodItem' } as const
export type SURVEY_TYPES = (typeof SURVEY_TYPES)[keyof typeof SURVEY_TYPES]
