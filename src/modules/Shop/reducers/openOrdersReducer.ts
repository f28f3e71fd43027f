import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { getOwn } from '@/helpers/records/getOwn'
import { isSameOrder } from '../helpers/getSubCarts'
import type { ShopAction } from '../types/ShopAction'
import type { SentShopOrder } from '../types/ShopDraftOrder'
import type { ShopState } from '../types/ShopState'

type OpenOrderAction = Extract<ShopAction, { type: `SHOP_ORDER_${string}` }>

/** What was added to the cart since the order was sent stays there. */
const takeOut = (
  state: ShopState,
  { siteId, menuId, date: strDate, content }: SentShopOrder,
): ShopState => {
  const cart = getOwn(state.cart, siteId)
  if (!cart) return state
  const sent = new Map(content?.items.map(({ id, qty }) => [id, qty]))
  const items = cart.items.flatMap(item => {
    const qty = item.qty - (sent.get(item.id) ?? 0)
    return sent.has(item.id) && qty <= 0 ? [] : [{ ...item, qty }]
  })
  const pickupInfo = cart.pickupInfo.filter(choice => !isSameOrder(choice, { menuId, strDate }))
  return { ...state, cart: { ...state.cart, [siteId]: { ...cart, items, pickupInfo } } }
}

export const openOrdersReducer = (state: ShopState, action: OpenOrderAction): ShopState => {
  const { openOrders = [], draftOrders } = state
  const { trackingId } = action.type === 'SHOP_ORDER_CHANGED' ? action.order : action
  const known = openOrders.find(order => order.trackingId === trackingId)
  const others = openOrders.filter(order => order !== known)
  if (action.type === 'SHOP_ORDER_CHANGED') {
    return { ...state, openOrders: [...others, action.order] }
  }
  // Another window may have told it first.
  if (!known) return state
  const rest = { ...state, openOrders: others }
  if (action.outcome === OrderOutcome.DRAFT) return rest
  const renewed = {
    ...rest,
    draftOrders: draftOrders.filter(draft => draft.submissionTrackingId !== trackingId),
  }
  if (action.outcome !== OrderOutcome.PLACED) return renewed
  return takeOut({ ...renewed, placed: { trackingId, orderId: known.orderId } }, known)
}
