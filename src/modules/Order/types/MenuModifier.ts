import { boolean, fallback, type InferOutput, number, object } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { plainText } from '@/helpers/answers/plainText'
import { MenuAllergen } from './MenuAllergen'
import { PortionNutrition } from './PortionNutrition'

/** Without a limit it is 0. */
const limit = fallback(number(), 0)

const MenuModifierItem = object({
  id: number(),
  name: plainText,
  price: maybe(number()),
  min: limit,
  max: limit,
  /** Units that cost nothing where this option was chosen first; with 0 the group's number counts. */
  firstFree: limit,
  nutritions: maybe(PortionNutrition),
  allergens: maybe(listOf(MenuAllergen)),
})
export type MenuModifierItem = InferOutput<typeof MenuModifierItem>

/** A group of options of a portion, such as its sauces. Minimum and maximum are those of all units. */
export const MenuModifier = object({
  id: number(),
  name: plainText,
  selectionLimit: limit,
  isRequired: fallback(boolean(), false),
  min: limit,
  max: limit,
  firstFree: limit,
  modifierItems: listOf(MenuModifierItem),
})
export type MenuModifier = InferOutput<typeof MenuModifier>
