/*
 * Tells the shared orders reducer how the shop's carts and drafts follow an order that was sent:
 * its lines leave the cart or come back to it, and its draft is dropped. The shared reducer picks
 * the step for an action; the functions here only build the next state and leave the one they are
 * given unchanged.
 */
import { createOrdersReducer } from '@/helpers/orders/createOrdersReducer'
import type { OrderIds } from '@/helpers/orders/OpenOrder'
import { getOwn } from '@/helpers/records/getOwn'
import { moduleId } from '../config'
import { isSameOrder } from '../helpers/getSubCarts'
import { joinCarts } from '../helpers/joinCarts'
import { noCart } from '../helpers/noCart'
import type { SentShopOrder } from '../types/ShopDraftOrder'
import type { ShopState } from '../types/ShopState'

/** Has the next draft begin an order of its own. */
const renew = (state: ShopState, { trackingId }: OrderIds): ShopState => ({
  ...state,
  draftOrders: state.draftOrders.filter(draft => draft.submissionTrackingId !== trackingId),
})

/** What was added to the cart since the order left stays there. */
const takeOut = (state: ShopState, order: SentShopOrder): ShopState => {
  const renewed = renew(state, order)
  const { siteId, subCart } = order
  const cart = getOwn(state.cart, siteId)
  // The draft is dropped even where there are no lines to take out.
  if (!cart || !subCart) return renewed
  const sent = new Map(subCart.items.map(({ id, qty }) => [id, qty]))
  const items = cart.items.flatMap(item => {
    // Of 3 in the cart with 1 sent, 2 stay. A line that wasn't sent keeps its quantity, even one
    // of 0.
    const qty = item.qty - (sent.get(item.id) ?? 0)
    return sent.has(item.id) && qty <= 0 ? [] : [{ ...item, qty }]
  })
  const pickupInfo = cart.pickupInfo.filter(choice => !isSameOrder(choice, subCart))
  return { ...renewed, cart: { ...state.cart, [siteId]: { ...cart, items, pickupInfo } } }
}

const putBack = (state: ShopState, { siteId, subCart }: SentShopOrder): ShopState => {
  // Without a `subCart`, nobody can say which lines to put back.
  if (!subCart) return state
  const { items, pickup } = subCart
  const cart = joinCarts(getOwn(state.cart, siteId) ?? noCart, {
    items,
    pickupInfo: pickup ? [pickup] : [],
  })
  return { ...state, cart: { ...state.cart, [siteId]: cart } }
}

export const openOrdersReducer = createOrdersReducer<SentShopOrder, ShopState>(moduleId, {
  takeOut,
  putBack,
  renew,
})
