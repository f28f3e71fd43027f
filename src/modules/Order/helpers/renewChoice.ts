/*
 * Rebuilds each chosen modifier from the portion's group of the same id, carrying over the option
 * ids, quantities and display text. A choice without modifiers stays without them.
 */
import type { DishChoice } from '../types/DishChoice'
import type { ProductPortion } from '../types/ProductPortion'
import { toChosenModifier } from './toChosenModifier'

/** The same choice with what the menu says of its options now. */
export const renewChoice = (
  { uomId, foodItemId, modifiers: groups }: ProductPortion,
  { modifiers }: DishChoice,
): DishChoice => ({
  uomId,
  foodItemId,
  modifiers: modifiers?.map(chosen => {
    // Where the portion no longer has the group, the old entry is kept unchanged.
    const group = groups.find(({ id }) => id === chosen.modifierId)
    const options = chosen.values.map(({ valueId: id, quantity }) => ({ id, quantity }))
    return group ? toChosenModifier(group, options, chosen.displayText) : chosen
  }),
})
