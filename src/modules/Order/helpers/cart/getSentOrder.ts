import type { OrderState } from '../../types/OrderState'
import { getOrderOfCart } from './getOrderOfCart'

/** What the cart may have become by now. Until that is known, or given up, nothing changes the cart. */
export const getSentOrder = (state?: Partial<OrderState>) => {
  const order = getOrderOfCart(state)
  return order && (order.isChecked || !order.isGivenUp) ? order : undefined
}
