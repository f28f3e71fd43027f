import type { NutritionRecord } from '../types/FacilityMenu'
import type { NutritionFact } from '../types/ShopMenu'

/** In the order in which they are shown, each with its name in the back end's record. */
const sources = {
  calories: 'calories',
  fat: 'fat',
  saturatedFat: 'saturatedfat',
  carbohydrates: 'carbohydrates',
  sugar: 'sugar',
  protein: 'protein',
  sodium: 'sodium',
} as const

export const nutritionKeys = Object.keys(sources) as NutritionFact['key'][]

export const standardizeNutritionFacts = (facts: NutritionRecord = {}): NutritionFact[] =>
  nutritionKeys.flatMap(key => {
    const value = facts[sources[key]]
    return value ? [{ key, value: String(value) }] : []
  })
