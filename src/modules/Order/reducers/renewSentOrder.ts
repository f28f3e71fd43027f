import type { OrderCart } from '../types/OrderCart'
import type { PricedDraft } from '../types/OrderDraft'
import type { OrderState } from '../types/OrderState'
import { buildLastOrder } from './buildLastOrder'

/** Whoever pays an order that was left pays what the back end has taken last. */
export const renewSentOrder = (
  state: OrderState,
  draft: PricedDraft,
  cart: OrderCart,
): OrderState => {
  const { orderId } = draft
  const openOrders = state.openOrders?.map(order =>
    order.trackingId === cart.submissionTrackingId
      ? { ...order, orderId, summary: buildLastOrder(draft, cart) }
      : order,
  )
  return { ...state, openOrders }
}
