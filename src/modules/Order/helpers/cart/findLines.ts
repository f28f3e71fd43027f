import type { DishChoice } from '../../types/DishChoice'
import type { OrderCartItem } from '../../types/OrderCart'

/** Whichever option was touched first: that counts only where it has free units. */
const write = ({ uomId, foodItemId, modifiers = [] }: DishChoice) => {
  const options = modifiers.flatMap(({ modifierId, values, firstFree: ofGroup = 0 }) =>
    values.map(({ valueId, quantity, firstFree, isFirstSelected }) =>
      [modifierId, valueId, quantity, isFirstSelected ? firstFree || ofGroup : 0].join(),
    ),
  )
  return JSON.stringify([uomId, foodItemId, options.sort()])
}

/** The one rule by which dishes share a line of the cart. */
const isSameChoice = (a: DishChoice, b: DishChoice) => write(a) === write(b)

/** The lines of a dish: all of them, or the one in which it is wanted like this. */
export const findLines = (lines: OrderCartItem[], menuItemId: number, choice?: DishChoice) =>
  lines.filter(line => line.menuItemId === menuItemId && (!choice || isSameChoice(line, choice)))
