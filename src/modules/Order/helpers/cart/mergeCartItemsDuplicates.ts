import type { OrderCartItem } from '../../types/OrderCart'
import { findLines } from './findLines'
import { getMenuItemQuantity } from './getMenuItemQuantity'

/** Lines may have become alike while they were edited: the first one takes the others in. */
export const mergeCartItemsDuplicates = (lines: OrderCartItem[]) =>
  lines.flatMap(line => {
    const alike = findLines(lines, line.menuItemId, line)
    if (alike[0] !== line) return []
    return alike.length > 1 ? { ...line, quantity: getMenuItemQuantity(alike) } : line
  })
