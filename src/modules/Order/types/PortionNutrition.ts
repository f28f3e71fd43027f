import { type InferOutput, number, object } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'

const amount = maybe(number())

/** Of one portion of a dish, or of one unit of an option. */
export const PortionNutrition = object({
  kilojoules: amount,
  calories: amount,
  fat: amount,
  saturatedFat: amount,
  carbohydrates: amount,
  sugar: amount,
  protein: amount,
  sodium: amount,
  calcium: amount,
  cholesterol: amount,
  dietaryFiber: amount,
  iron: amount,
  potassium: amount,
  vitaminA: amount,
  vitaminC: amount,
})
export type PortionNutrition = InferOutput<typeof PortionNutrition>
