/*
 * Adds up the nutrients of the chosen options, each multiplied by its quantity; the portion's own
 * values are not included.
 */
import type { ChosenModifier } from '../types/DishChoice'
import type { MenuModifier } from '../types/MenuModifier'
import type { PortionNutrition } from '../types/PortionNutrition'
import { getChosenItems } from './getChosenItems'

/** What the chosen options add to a portion. */
export const calculateNutritionSum = (
  selectedModifiers: ChosenModifier[],
  modifiers: MenuModifier[],
) => {
  const sum: PortionNutrition = {}
  for (const { item, quantity } of getChosenItems(selectedModifiers, modifiers)) {
    for (const [nutrient, amount = 0] of Object.entries(item.nutritions ?? {})) {
      const name = nutrient as keyof PortionNutrition
      // A nutrient that no option names stays absent instead of 0. Two units with 5 of fat and one
      // with 3 give 13.
      sum[name] = (sum[name] ?? 0) + amount * quantity
    }
  }
  return sum
}
