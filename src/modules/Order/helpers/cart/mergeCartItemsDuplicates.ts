import type { OrderCartItem } from '../../types/OrderCart'
import { getMenuItemQuantity } from './getMenuItemQuantity'

const isSame = (a: OrderCartItem, b: OrderCartItem) =>
  a.foodItemId === b.foodItemId &&
  a.uomId === b.uomId &&
  a.menuItemId === b.menuItemId &&
  a.modifiersDisplayText === b.modifiersDisplayText

/** Lines may have become alike while they were edited: the first one takes the others in. */
export const mergeCartItemsDuplicates = (lines: OrderCartItem[]) =>
  lines
    .filter((line, index) => lines.findIndex(other => isSame(line, other)) === index)
    .map(line => {
      const quantity = getMenuItemQuantity(lines.filter(other => isSame(line, other)))
      return quantity === line.quantity ? line : { ...line, quantity }
    })
