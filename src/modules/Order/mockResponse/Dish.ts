import type { AllergenKind } from './allergenNames'
import type { OptionGroup } from './options'

/** A recipe, in as few words as the sample menus can be made of. */
export interface Dish {
  name: string
  description: string
  ingredients: string
  price: number
  grams: number
  /** In grams: fat, saturated fat, carbohydrates, sugar, protein, sodium. */
  nutrition: readonly [number, number, number, number, number, number]
  allergens?: AllergenKind[]
  /** Named on the recipe, although it does without them. */
  without?: AllergenKind[]
  diet?: 'vegan' | 'vegetarian'
  isMindful?: boolean
  /** In grams. */
  co2?: number
  options?: OptionGroup[]
  /** What a large portion costs, and how much larger it is. */
  large?: { price: number; factor: number }
  /** On things that are taken off a shelf. */
  barcode?: string
}
