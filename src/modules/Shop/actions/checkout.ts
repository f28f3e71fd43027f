import { createCheckout } from '@/helpers/orders/createCheckout'
import { store } from '@/helpers/store/store'
import { modulePath, turn } from '../config'
import { tellNews } from '../helpers/tellNews'
import type { SentShopOrder } from '../types/ShopDraftOrder'
import type { ShopNotice } from '../types/ShopNotice'
import { askForOrder } from './askForOrder'

export const checkout = createCheckout<SentShopOrder, ShopNotice>({
  turn,
  getOrders: () => store.getState().Shop?.openOrders ?? [],
  putOrder: order => store.dispatch({ type: 'SHOP_ORDER_CHANGED', order }),
  endOrder: ({ trackingId }, outcome) =>
    store.dispatch({ type: 'SHOP_ORDER_ENDED', trackingId, outcome }),
  getPlaced: () => store.getState().Shop?.placed,
  ask: askForOrder,
  tell: tellNews,
  getReturnPath: ({ orderId }) => `${modulePath}/checkout/${orderId}`,
})
