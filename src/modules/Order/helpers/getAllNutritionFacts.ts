import type { ChosenModifier } from '../types/DishChoice'
import type { PortionNutrition } from '../types/PortionNutrition'
import type { ProductPortion } from '../types/ProductPortion'
import { calculateNutritionSum } from './calculateNutritionSum'
import { getNutrition } from './getNutrition'

/** The food log's names for what every dish has. */
const main = {
  calories: 'calories',
  totalFat: 'fat',
  saturatedFat: 'saturatedFat',
  totalCarbohydrate: 'carbohydrates',
  sugars: 'sugar',
  protein: 'protein',
  sodium: 'sodium',
} as const satisfies Record<string, keyof PortionNutrition>

const details = ['calcium', 'cholesterol', 'dietaryFiber', 'iron', 'potassium'] as const
const vitamins = ['vitaminA', 'vitaminC'] as const

/** A dish with its options, in the form in which a food log takes it. */
export const getAllNutritionFacts = (
  { nutritions: portion, modifiers }: ProductPortion,
  selectedModifiers: ChosenModifier[],
) => {
  const nutrition = { portion, options: calculateNutritionSum(selectedModifiers, modifiers) }
  // In no language: the food log reads its texts back as numbers.
  const write = (name: keyof PortionNutrition) => {
    const amount = getNutrition(nutrition, name)
    return `${Number.isInteger(amount) ? amount : amount.toFixed(2)} `
  }
  const isKnown = (name: keyof PortionNutrition) => Boolean(portion[name])
  return [
    ...Object.entries(main).map(([id, name]) => ({ id, value: write(name) })),
    ...details.filter(isKnown).map(id => ({ id, value: write(id) })),
    // The food log counts vitamins in other units.
    ...vitamins.filter(isKnown).map(id => ({ id, value: (Number(write(id)) * 1.5).toFixed(2) })),
  ]
}
