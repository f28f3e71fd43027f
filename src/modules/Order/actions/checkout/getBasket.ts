/*
 * Gives the checkout its view of the cart: ids, valid draft, pricing, checking and the order to
 * note. Each function reads the store when it is called, so results follow changes made between
 * two calls. orderCart spreads this object into its own order request.
 */
import { store } from '@/helpers/store/store'
import { getToldContent } from '../../helpers/cart/getToldContent'
import { isPriced } from '../../helpers/cart/isPriced'
import type { OrderState } from '../../types/OrderState'
import type { OrderType } from '../../types/OrderType'
import { checkCart } from './checkCart'
import { priceCart } from './priceCart'

const getOrder = (): Partial<OrderState> => store.getState().Order ?? {}

/** The cart, as it is priced and ordered. */
export const getBasket = (orderType?: OrderType) => ({
  getIds: () => {
    const { cart, draft } = getOrder()
    return cart && { trackingId: cart.submissionTrackingId, orderId: draft?.orderId }
  },
  // A draft counts only while it fits both the cart and the told content for this `orderType`;
  // otherwise the result is undefined, as without a cart.
  getDraft: () => {
    const order = getOrder()
    const { cart, draft } = order
    const isTold = draft?.toldContent === getToldContent(order, orderType)
    return cart && isPriced(cart, draft) && isTold ? draft : undefined
  },
  post: () => store.dispatch(priceCart(orderType)),
  check: () => store.dispatch(checkCart()),
  createOrder: () => {
    const { cart, draft } = getOrder()
    // Both are needed to note an order, so a cart or draft that has vanished by now stops it with
    // an error.
    if (!cart || !draft) throw new Error('What was taken is gone')
    const { submissionTrackingId: trackingId, siteId, date } = cart
    return { trackingId, orderId: draft.orderId, siteId, date, draft, cart }
  },
})
