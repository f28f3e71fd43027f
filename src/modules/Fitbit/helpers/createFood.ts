import { number, object } from 'valibot'
import { FITBIT_DEFAULT_FOOD_FORM, FITBIT_DEFAULT_MEASUREMENT_UNIT } from '../config'
import type { FoodItem } from '../types/FoodItem'
import { callFitbit } from './callFitbit'
import { getFitbitPostBearerAuthHeaders } from './getFitbitPostBearerAuthHeaders'

const FoodAnswer = object({ food: object({ foodId: number() }) })

/** The facts by their names. Where they are shown, a blank keeps the amount from its unit. */
const serializeNutritionFacts = (facts: FoodItem['nutritionFacts']) =>
  Object.fromEntries(facts.map(({ id, value }) => [id, value.trim()]))

/** Makes a dish known to the food log, which can count only what it knows. */
export const createFood = async (
  { name, description, nutritionFacts }: FoodItem,
  accessToken: string,
) => {
  const facts = serializeNutritionFacts(nutritionFacts)
  const { food } = await callFitbit(
    {
      method: 'POST',
      path: `/1/user/-/foods.json?${new URLSearchParams(facts)}`,
      headers: getFitbitPostBearerAuthHeaders(accessToken),
      fields: {
        name,
        description,
        defaultFoodMeasurementUnitId: `${FITBIT_DEFAULT_MEASUREMENT_UNIT}`,
        calories: facts.calories || '0',
        formType: FITBIT_DEFAULT_FOOD_FORM,
        defaultServingSize: '1',
      },
    },
    FoodAnswer,
  )
  return food.foodId
}
