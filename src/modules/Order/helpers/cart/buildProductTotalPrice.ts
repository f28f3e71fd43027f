import type { DishChoice } from '../../types/DishChoice'
import { getChosenItems } from '../getChosenItems'

/**
 * What a portion costs with its options. Free are the first units of the option that
 * was chosen first in its group: as many as it says itself, else as many as the group says.
 */
export const buildProductTotalPrice = ({ portion, selectedModifiers = [] }: DishChoice) => {
  const options = selectedModifiers.flatMap(selection => {
    const group = portion.modifiers.find(({ id }) => id === selection.modifierId)
    return getChosenItems([selection], portion.modifiers).map(({ item, quantity }) => {
      const isFirst = selection.itemIds[0] === String(item.id)
      const free = isFirst ? item.firstFree || group?.firstFree || 0 : 0
      return (item.price ?? 0) * Math.max(0, quantity - free)
    })
  })
  return options.reduce((sum, price) => sum + price, portion.price)
}
