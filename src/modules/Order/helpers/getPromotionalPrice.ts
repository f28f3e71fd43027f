import type { OrderState } from '../types/OrderState'

/** A dish costs less once it is in the cart and the draft of the order says so. */
export const getPromotionalPrice = (
  menuItemId: number,
  { cart, draft }: Pick<OrderState, 'cart' | 'draft'> = {},
) => {
  const line = cart?.menuPortionItems.find(item => item.menuItemId === menuItemId)
  const discounts = draft?.promotionalDiscountForItems
  return line && discounts?.find(({ foodItemId }) => foodItemId === line.foodItemId)?.price
}
