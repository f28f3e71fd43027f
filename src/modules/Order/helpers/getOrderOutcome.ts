import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { readOutcome } from '@/helpers/orders/readOutcome'
import type { PlacedOrder } from '../types/PlacedOrder'

const { DRAFT, PAYMENT_AWAITED, PLACED, REFUSED } = OrderOutcome

/**
 * What has become of an order, by its entry in the history. One that is paid online is none before
 * the back end says that it is paid.
 */
export const getOrderOutcome = (order: PlacedOrder | undefined, isPaidOnline: boolean) => {
  if (!order) return DRAFT
  const outcome = readOutcome(order.status)
  if (!isPaidOnline || outcome === DRAFT || outcome === REFUSED) return outcome
  return order.isPaid || order.status === 'Paid' ? PLACED : PAYMENT_AWAITED
}
