import type { PortionNutrition } from '../types/PortionNutrition'

export interface Nutrition {
  portion: PortionNutrition
  /** What the chosen options add. */
  options?: PortionNutrition
  /** Turns the amounts of a portion into those of 100 g; 0 leaves them as they are. */
  factor?: number
}

export const getNutrition = (
  { portion, options = {}, factor }: Nutrition,
  name: keyof PortionNutrition,
) => ((portion[name] ?? 0) + (options[name] ?? 0)) * (factor || 1)
