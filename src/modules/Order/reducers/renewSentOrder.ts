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
  const { orderId, pricedContent } = draft
  const openOrders = state.openOrders?.map(order =>
    order.stage && order.trackingId === cart.submissionTrackingId
      ? { ...order, orderId, pricedContent, summary: buildLastOrder(draft, cart) }
      : order,
  )
  return { ...state, openOrders }
}
