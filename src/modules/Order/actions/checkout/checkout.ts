/*
 * Configures the shared checkout for this module, giving it the means to read the state, ask after
 * an order and tell the result. orderCart starts orders through it.
 */
import { getSiteId } from '@/helpers/core/getSiteId'
import { createCheckout } from '@/helpers/orders/createCheckout'
import { store } from '@/helpers/store/store'
import { moduleId, modulePath } from '../../config'
import { hasOther } from '../../helpers/cart/hasOther'
import { isCartCurrent } from '../../helpers/cart/isCartCurrent'
import { tellNews } from '../../helpers/tellNews'
import type { CartNotice } from '../../types/CartNotice'
import type { SentOrder } from '../../types/SentOrder'
import { askForOrder } from './askForOrder'

export const checkout = createCheckout<SentOrder, CartNotice>({
  id: moduleId,
  getState: () => store.getState().Order ?? {},
  ask: askForOrder,
  tell: tellNews,
  // Needs a noted cart that is still current for the site, and an empty place in the store, so
  // that repeating doesn't displace a cart begun since.
  canRepeat: ({ cart }) =>
    cart !== undefined && isCartCurrent(cart, getSiteId()) && !store.getState().Order?.cart,
  hasOther,
  getReturnPath: ({ orderId }) => `${modulePath}/checkout/${orderId}`,
})
