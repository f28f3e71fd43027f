import { array, type InferOutput, object, string } from 'valibot'

/** What the food log is told about a dish. */
export const FoodItem = object({
  name: string(),
  description: string(),
  /** By the food log's own names, such as "totalFat". */
  nutritionFacts: array(object({ id: string(), value: string() })),
})
export type FoodItem = InferOutput<typeof FoodItem>
