import { getSiteId } from '@/helpers/core/getSiteId'
import { createCheckout } from '@/helpers/orders/createCheckout'
import { store } from '@/helpers/store/store'
import { moduleId, modulePath } from '../../config'
import { isCartCurrent } from '../../helpers/cart/isCartCurrent'
import { joinCarts } from '../../helpers/cart/joinCarts'
import { tellNews } from '../../helpers/tellNews'
import type { CartNotice } from '../../types/CartNotice'
import type { OrderCart } from '../../types/OrderCart'
import type { SentOrder } from '../../types/SentOrder'
import { askForOrder } from './askForOrder'

export const checkout = createCheckout<SentOrder, CartNotice>({
  id: moduleId,
  getState: () => store.getState().Order ?? {},
  ask: askForOrder,
  tell: tellNews,
  canPutBack: ({ cart: ordered }) => {
    const cart = store.getState().Order?.cart
    const canJoin = (other: OrderCart) => !cart || joinCarts(cart, other) !== cart
    return ordered !== undefined && isCartCurrent(ordered, getSiteId()) && canJoin(ordered)
  },
  getReturnPath: ({ orderId }) => `${modulePath}/checkout/${orderId}`,
})
