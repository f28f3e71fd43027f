import { useSelector } from 'react-redux'
import { type OpenOrder, OrderStatus } from '@/helpers/orders/OpenOrder'
import type { Checkout } from './Checkout'

const notes = [
  [OrderStatus.PAID, 'Ref: Payment is checked'],
  [OrderStatus.UNKNOWN, 'Ref: Order is awaited'],
  [OrderStatus.UNPAID, 'Ref: Payment is open'],
] as const

/** What is to be said at a cart of orders that have left it, and are not settled yet. */
export const useOpenOrders = (checkout: Checkout, trackingId?: string) => {
  const orders: OpenOrder[] = useSelector(() => checkout.getState().openOrders) ?? []
  // A payment that was left for another cart is of no interest here.
  const concerning = orders.filter(
    order => order.status !== OrderStatus.UNPAID || order.trackingId === trackingId,
  )
  return notes.flatMap(([status, text]) =>
    concerning.some(order => order.status === status) ? text : [],
  )
}
