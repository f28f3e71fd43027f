import type { ShopCartItem } from '../types/ShopCart'
import { getMissingGroups } from './options'

/** Why a line can't be ordered as it is any more, as a text says it: the menu has changed since. */
export const findTrouble = ({ menuItem, options, qty }: ShopCartItem) => {
  if (qty === 0) return
  if (!menuItem.isOrderable) return 'Ref: Dish is gone'
  const offered = new Set(menuItem.modifiers.flatMap(group => group.options.map(({ id }) => id)))
  const isGone = Object.entries(options).some(([id, qty]) => qty > 0 && !offered.has(id))
  return isGone || getMissingGroups(menuItem, options).length > 0
    ? 'Ref: Option is gone'
    : undefined
}
