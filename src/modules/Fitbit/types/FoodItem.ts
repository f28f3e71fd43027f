/** What the food log is told about a dish. */
export interface FoodItem {
  name: string
  description: string
  /** By the food log's own names, such as "totalFat". */
  nutritionFacts: { id: string; value: string }[]
}
