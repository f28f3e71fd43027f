import type { FoodItem } from '../types/FoodItem'

/** The facts by their names. Where they are shown, a blank keeps the amount from its unit. */
export const serializeNutritionFacts = (facts: FoodItem['nutritionFacts']) =>
  Object.fromEntries(facts.map(({ id, value }) => [id, value.trim()]))
