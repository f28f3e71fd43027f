import { createOrdersReducer } from '@/helpers/orders/createOrdersReducer'
import { moduleId } from '../config'
import { joinCarts } from '../helpers/cart/joinCarts'
import type { OrderState } from '../types/OrderState'
import type { SentOrder } from '../types/SentOrder'
import { renewCart } from './renewCart'

/** What was added to the cart since the order left stays there. */
const takeOut = (state: OrderState, { trackingId, cart: ordered }: SentOrder): OrderState => {
  const { cart, draft, tableNumber, tableFacilityId, tableQRScanTime, ...others } = state
  const sent = new Map(ordered?.menuPortionItems.map(({ id, quantity }) => [id, quantity]))
  // A cart that was begun since may be on its way, too: it keeps its ids, and a table its next order.
  const isOther =
    trackingId !== cart?.submissionTrackingId &&
    !cart?.menuPortionItems.some(({ id }) => sent.has(id))
  if (isOther) return state
  const left = cart?.menuPortionItems
    .map(line => ({ ...line, quantity: line.quantity - (sent.get(line.id) ?? 0) }))
    .filter(({ quantity }) => quantity > 0)
  if (cart && left?.length) {
    return renewCart({ ...state, cart: { ...cart, menuPortionItems: left } })
  }
  const kitchenNote = others.kitchenNote?.filter(
    ({ facilityId }) => facilityId !== ordered?.facilityId,
  )
  return { ...others, kitchenNote }
}

const putBack = (state: OrderState, { cart: ordered }: SentOrder): OrderState => {
  if (!ordered) return state
  if (state.cart) return { ...state, cart: joinCarts(state.cart, ordered) }
  const { table, facilityId } = ordered
  // Whoever sat at a table when they ordered still does.
  const atTable = table && {
    tableNumber: table,
    tableFacilityId: facilityId,
    tableQRScanTime: Date.now(),
  }
  return renewCart({ ...state, ...(!state.tableNumber && atTable), cart: ordered })
}

export const openOrdersReducer = createOrdersReducer<SentOrder, OrderState>(moduleId, {
  takeOut,
  putBack,
  renew: (state, { trackingId }) =>
    trackingId === state.cart?.submissionTrackingId ? renewCart(state) : state,
})
