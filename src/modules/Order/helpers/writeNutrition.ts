import { formatNumber } from '@/helpers/languages/formatNumber'
import type { PortionNutrition } from '../types/PortionNutrition'
import { getNutrition, type Nutrition } from './getNutrition'

/** An amount as it is shown: whole, or with two decimals. */
export const writeNutrition = (
  nutrition: Nutrition,
  name: keyof PortionNutrition,
  unit: string,
) => {
  const amount = getNutrition(nutrition, name)
  const minimumFractionDigits = Number.isInteger(amount) ? 0 : 2
  return `${formatNumber(amount, { minimumFractionDigits, maximumFractionDigits: 2 })} ${unit}`
}
