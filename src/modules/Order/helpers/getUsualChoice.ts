import type { DishChoice } from '../types/DishChoice'
import type { ProductPortion } from '../types/ProductPortion'
import { toChosenModifier } from './toChosenModifier'

/** A portion as it always comes: with the options that have a minimum. */
export const getUsualChoice = ({ uomId, foodItemId, modifiers }: ProductPortion): DishChoice => ({
  uomId,
  foodItemId,
  modifiers:
    modifiers.length > 0
      ? modifiers.flatMap(group => {
          const items = group.modifierItems.filter(({ min }) => min > 0)
          const chosen = items.map(({ id, min }) => ({ id, quantity: min }))
          return chosen.length > 0 ? toChosenModifier(group, chosen) : []
        })
      : undefined,
})
