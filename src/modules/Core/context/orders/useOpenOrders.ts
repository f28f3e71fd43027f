import { useSelector } from 'react-redux'
import { type OpenOrder, OrderStatus } from '@/helpers/orders/OpenOrder'
import type { Checkout } from './Checkout'

interface Note {
  text: 'Ref: Payment is checked' | 'Ref: Order is awaited' | 'Ref: Payment is open'
  /** Brings the dishes back. */
  repeat?: () => void
}

const { PAID, UNKNOWN, UNPAID } = OrderStatus

/** What is to be said at a cart of orders that have left it, and are not settled yet. */
export const useOpenOrders = (checkout: Checkout, trackingId?: string): Note[] => {
  const orders: OpenOrder[] = useSelector(() => checkout.getState().openOrders) ?? []
  const paid = orders.findLast(({ status }) => status === PAID)
  const repeat = paid && checkout.canRepeat(paid) ? () => checkout.repeat(paid) : undefined
  const isUnknown = orders.some(({ status }) => status === UNKNOWN)
  // What was left for another cart is of no interest here.
  const isUnpaid = orders.some(order => order.status === UNPAID && order.trackingId === trackingId)
  return [
    ...(paid ? [{ text: 'Ref: Payment is checked', repeat } as const] : []),
    ...(isUnknown ? [{ text: 'Ref: Order is awaited' } as const] : []),
    ...(isUnpaid ? [{ text: 'Ref: Payment is open' } as const] : []),
  ]
}
