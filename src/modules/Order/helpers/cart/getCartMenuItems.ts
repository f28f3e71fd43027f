import type { DishChoice } from '../../types/DishChoice'
import type { OrderCartItem } from '../../types/OrderCart'
import { getModifiersDisplayText } from './getModifiersDisplayText'

interface Wanted {
  menuItemId: number
  /** Of the only line that counts, if there is one. */
  lineId?: string
  /** Where only lines count that are wanted exactly like this. */
  choice?: DishChoice
}

/** The lines that stand for a dish. One that is named is found also when its dish is gone. */
export const getCartMenuItems = (
  lines: OrderCartItem[],
  { menuItemId, lineId, choice }: Wanted,
) => {
  if (lineId) return lines.filter(({ id }) => id === lineId)
  const ofDish = lines.filter(line => line.menuItemId === menuItemId)
  if (!choice) return ofDish
  const text = getModifiersDisplayText(choice.selectedModifiers)
  return ofDish.filter(
    ({ uomId, modifiersDisplayText }) =>
      uomId === choice.portion.uomId && modifiersDisplayText === text,
  )
}
