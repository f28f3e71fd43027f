import type { DishChoice } from '../../types/DishChoice'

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
export const isSameChoice = (a: DishChoice, b: DishChoice) => write(a) === write(b)
