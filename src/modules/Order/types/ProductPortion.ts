import { boolean, fallback, type InferOutput, number, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { plainText } from '@/helpers/answers/plainText'
import { text } from '@/helpers/answers/text'
import { MenuAllergen } from './MenuAllergen'
import { MenuModifier } from './MenuModifier'
import { PortionNutrition } from './PortionNutrition'
import { ViewablePrice } from './ViewablePrice'

const flag = fallback(boolean(), false)

/** A size in which a dish is sold. One that doesn't say what it contains is left out. */
export const ProductPortion = object({
  portionId: string(),
  isDefault: flag,
  foodItemId: number(),
  /** The unit of measure, which tells the portions of a dish apart. */
  uomId: number(),
  uomBarcodes: fallback(listOf(string()), []),
  description: plainText,
  ingredients: plainText,
  allergens: listOf(MenuAllergen),
  nutritions: fallback(PortionNutrition, {}),
  /** Such as "300 g" and "M". */
  portionSize: text,
  portion: text,
  /** In whole grams; "0" where it is unknown. */
  gramWeight: text,
  modifiers: fallback(listOf(MenuModifier), []),
  isVegan: flag,
  isVegetarian: flag,
  isMindful: flag,
  price: fallback(number(), 0),
  viewablePrices: fallback(listOf(ViewablePrice), []),
  /** Counts more than the single flags. */
  additives: plainText,
  eggsAdditive: flag,
  fishAdditive: flag,
  milkAdditive: flag,
  nutsAdditive: flag,
  wheatAdditive: flag,
  peanutsAdditive: flag,
  soyBeansAdditive: flag,
  sesameSeedsAdditive: flag,
  /** In grams; empty or "0" where it is unknown. */
  co2Value: text,
})
export type ProductPortion = InferOutput<typeof ProductPortion>
