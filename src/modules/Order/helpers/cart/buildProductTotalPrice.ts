import type { DishChoice } from '../../types/DishChoice'
import { getChosenItems } from '../getChosenItems'

/**
 * What some units of a portion cost with their options. Free are the first units of the option that
 * was chosen first in its group: as many as it says itself, else as many as the group says.
 */
export const buildProductTotalPrice = (
  { portion, selectedModifiers = [] }: DishChoice,
  quantity = 1,
) => {
  const options = selectedModifiers.flatMap(selection => {
    const group = portion.modifiers.find(({ id }) => id === selection.modifierId)
    return getChosenItems([selection], portion.modifiers).map(({ item, quantity }) => {
      const isFirst = selection.itemIds[0] === String(item.id)
      const free = isFirst ? item.firstFree || group?.firstFree || 0 : 0
      return (item.price ?? 0) * Math.max(0, quantity - free)
    })
  })
  return (portion.price + options.reduce((sum, price) => sum + price, 0)) * quantity
}
