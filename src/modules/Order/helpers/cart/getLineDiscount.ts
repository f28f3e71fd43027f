import type { OrderCartItem } from '../../types/OrderCart'
import type { PromotionalDiscount } from '../../types/OrderDraft'
import { getMenuItemQuantity } from './getMenuItemQuantity'

/**
 * How much less a line costs by promotions. The back end names each unit of a food item, but not its
 * line: the first units are those of the first line.
 */
export const getLineDiscount = (
  line: OrderCartItem,
  lines: OrderCartItem[],
  discounts: PromotionalDiscount[] = [],
) => {
  const isSame = ({ foodItemId }: { foodItemId: number }) => foodItemId === line.foodItemId
  const before = getMenuItemQuantity(lines.slice(0, lines.indexOf(line)).filter(isSame))
  return discounts
    .filter(isSame)
    .slice(before, before + line.quantity)
    .reduce((sum, { discount }) => sum + discount, 0)
}
