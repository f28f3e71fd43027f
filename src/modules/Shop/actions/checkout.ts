import { createCheckout } from '@/helpers/orders/createCheckout'
import { getOwn } from '@/helpers/records/getOwn'
import { store } from '@/helpers/store/store'
import { moduleId, modulePath } from '../config'
import { canJoinCart } from '../helpers/canJoinCart'
import { noCart } from '../helpers/noCart'
import { tellNews } from '../helpers/tellNews'
import type { SentShopOrder } from '../types/ShopDraftOrder'
import type { ShopNotice } from '../types/ShopNotice'
import { askForOrder } from './askForOrder'

export const checkout = createCheckout<SentShopOrder, ShopNotice>({
  id: moduleId,
  getState: () => store.getState().Shop ?? {},
  ask: askForOrder,
  tell: tellNews,
  canPutBack: ({ siteId, subCart }) => {
    const cart = getOwn(store.getState().Shop?.cart ?? {}, siteId) ?? noCart
    return subCart !== undefined && canJoinCart(cart, subCart.items[0].menuItem)
  },
  getReturnPath: ({ orderId }) => `${modulePath}/checkout/${orderId}`,
})
