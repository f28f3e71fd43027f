import type { DishChoice } from '../../types/DishChoice'
import type { OrderCartItem } from '../../types/OrderCart'
import { getModifiersDisplayText } from './getModifiersDisplayText'

/**
 * The line that takes in one more of a dish. Where it matters how it is wanted, that is the line of
 * the same portion and options: no options are no options, whether a line says so or not.
 */
export const getLineToIncrease = (
  lines: OrderCartItem[],
  menuItemId: number,
  choice?: DishChoice,
) => {
  const text = getModifiersDisplayText(choice?.selectedModifiers) || undefined
  return lines.find(
    line =>
      line.menuItemId === menuItemId &&
      (!choice ||
        (line.uomId === choice.portion.uomId && (line.modifiersDisplayText || undefined) === text)),
  )
}
