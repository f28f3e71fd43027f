import { useSelector } from 'react-redux'
import { type OpenOrder, OrderStatus, PaymentWay } from '@/helpers/orders/OpenOrder'
import type { Checkout } from './Checkout'

const { PAID, UNKNOWN, REPEATED, UNPAID } = OrderStatus

const getText = ({ status, way, trackingId }: OpenOrder, currentId?: string) => {
  const isPaid = status === PAID || (status === REPEATED && way !== PaymentWay.LATER)
  if (isPaid) return 'Ref: Payment is checked'
  if (status === UNKNOWN || status === REPEATED) return 'Ref: Order is awaited'
  // A payment that was left for another cart is of no interest here.
  return status === UNPAID && trackingId === currentId ? 'Ref: Payment is open' : []
}

/** What is to be said at a cart of orders that have left it, and are not settled yet. */
export const useOrderNotes = (checkout: Checkout, trackingId?: string) => {
  const orders: OpenOrder[] = useSelector(() => checkout.getState().openOrders) ?? []
  return [...new Set(orders.flatMap(order => getText(order, trackingId)))]
}
