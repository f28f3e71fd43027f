import type { PortionNutrition } from '../types/PortionNutrition'

export interface Nutrition {
  portion: PortionNutrition
  /** What the chosen options add. */
  options?: PortionNutrition
  /** Turns the amounts of a portion into those of 100 g; 0 leaves them as they are. */
  factor?: number
}

/** An amount as it is shown: whole, or with two decimals; a blank stands before its unit. */
export const writeNutrition = (
  { portion, options = {}, factor }: Nutrition,
  name: keyof PortionNutrition,
  unit = '',
) => {
  const amount = ((portion[name] ?? 0) + (options[name] ?? 0)) * (factor || 1)
  return `${Number.isInteger(amount) ? amount : amount.toFixed(2)} ${unit}`
}
