import { createCheckout } from '@/helpers/orders/createCheckout'
import { store } from '@/helpers/store/store'
import { moduleId, modulePath } from '../../config'
import { joinCarts } from '../../helpers/cart/joinCarts'
import { tellNews } from '../../helpers/tellNews'
import type { CartNotice } from '../../types/CartNotice'
import type { SentOrder } from '../../types/SentOrder'
import { askForOrder } from './askForOrder'

export const checkout = createCheckout<SentOrder, CartNotice>({
  id: moduleId,
  getState: () => store.getState().Order ?? {},
  ask: askForOrder,
  tell: tellNews,
  canPutBack: ({ cart: ordered }) => {
    const cart = store.getState().Order?.cart
    return ordered !== undefined && (!cart || joinCarts(cart, ordered) !== cart)
  },
  getReturnPath: ({ orderId }) => `${modulePath}/checkout/${orderId}`,
})
