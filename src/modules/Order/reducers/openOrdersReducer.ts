import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import type { OpenOrderAction } from '../types/OrderAction'
import type { OrderState } from '../types/OrderState'
import type { SentOrder } from '../types/SentOrder'
import { renewCart } from './renewCart'

/** What was added to the cart since the order was sent stays there. */
const takeOut = (state: OrderState, { trackingId, summary }: SentOrder): OrderState => {
  const { cart, draft, tableNumber, tableFacilityId, tableQRScanTime, ...others } = state
  const sent = new Map(summary?.orderItems.map(({ lineId, quantity }) => [lineId, quantity]))
  // A cart that was begun since may be on its way, too: it keeps its ids, and a table its next order.
  const isOther =
    trackingId !== cart?.submissionTrackingId &&
    !cart?.menuPortionItems.some(({ id }) => sent.has(id))
  if (isOther) return { ...state, lastOrder: summary }
  const left = cart?.menuPortionItems
    .map(line => ({ ...line, quantity: line.quantity - (sent.get(line.id) ?? 0) }))
    .filter(({ quantity }) => quantity > 0)
  const told = { ...others, lastOrder: summary }
  if (cart && left?.length) return renewCart({ ...told, cart: { ...cart, menuPortionItems: left } })
  const kitchenNote = others.kitchenNote?.filter(
    ({ facilityId }) => facilityId !== summary?.facilityId,
  )
  return { ...told, kitchenNote }
}

export const openOrdersReducer = (state: OrderState, action: OpenOrderAction): OrderState => {
  const { openOrders = [], cart } = state
  const { trackingId } = action.type === 'OPEN_ORDER_CHANGED' ? action.order : action
  const known = openOrders.find(order => order.trackingId === trackingId)
  const others = openOrders.filter(order => order !== known)
  if (action.type === 'OPEN_ORDER_CHANGED') {
    return { ...state, openOrders: [...others, action.order] }
  }
  // Another window may have told it first.
  if (!known) return state
  const rest = { ...state, openOrders: others }
  if (action.outcome === OrderOutcome.PLACED) {
    return takeOut({ ...rest, placed: { trackingId, orderId: known.orderId } }, known)
  }
  const isOver = action.outcome !== OrderOutcome.DRAFT && trackingId === cart?.submissionTrackingId
  return isOver ? renewCart(rest) : rest
}
