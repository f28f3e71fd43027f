import { boolean, fallback, type InferOutput, number, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'

const ChosenModifier = object({
  modifierId: number(),
  /** In the order in which they were chosen: the first one may have free units. */
  values: listOf(
    object({
      valueId: number(),
      quantity: number(),
      price: maybe(number()),
      firstFree: maybe(number()),
      isFirstSelected: fallback(boolean(), false),
    }),
  ),
  firstFree: maybe(number()),
  /** Names the group and what is chosen of it. */
  displayText: maybe(string()),
})
/** What is chosen of one group of options. */
export type ChosenModifier = InferOutput<typeof ChosenModifier>

/** How somebody wants a dish: on its page, in the cart, in the order. */
export const DishChoice = object({
  /** Those of the portion. */
  uomId: number(),
  foodItemId: number(),
  /** Missing where there is nothing to choose. */
  modifiers: maybe(listOf(ChosenModifier)),
})
export type DishChoice = InferOutput<typeof DishChoice>
