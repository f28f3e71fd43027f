/*
 * Moves a submission that is still stored inside the cart into the list of open orders, and leaves
 * the cart without it. A second run therefore changes nothing.
 */
import { OrderStage } from '@/helpers/orders/OpenOrder'
import type { OrderState } from '../types/OrderState'
import { buildLastOrder } from './buildLastOrder'

/**
 * Payment states by their stored texts; any other, or none, counts as SENT below.
 */
const stages: Record<string, OrderStage> = {
  open: OrderStage.PAYING,
  done: OrderStage.PAID,
  failed: OrderStage.UNPAID,
  given_up: OrderStage.UNPAID,
}

/** A cart that was being ordered when the last release was there is followed like any other. */
export const adoptSubmission = (state: OrderState): OrderState => {
  const { cart, draft, openOrders = [] } = state
  if (!cart?.submission) return state
  const { submission, ...others } = cart
  const { orderId, payment } = submission
  // Without an order id there is no stage, and isChecked is set instead.
  const order = {
    trackingId: cart.submissionTrackingId,
    orderId,
    siteId: cart.siteId,
    date: cart.date,
    stage: orderId ? (stages[payment ?? ''] ?? OrderStage.SENT) : undefined,
    isChecked: orderId ? undefined : true,
    summary: draft && buildLastOrder(draft, others),
    pricedContent: draft?.pricedContent,
  }
  return { ...state, cart: others, openOrders: [...openOrders, order] }
}
