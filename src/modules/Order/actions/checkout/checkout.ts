import { createCheckout } from '@/helpers/orders/createCheckout'
import { store } from '@/helpers/store/store'
import { moduleId, modulePath } from '../../config'
import { tellNews } from '../../helpers/tellNews'
import type { CartNotice } from '../../types/CartNotice'
import type { SentOrder } from '../../types/SentOrder'
import { askForOrder } from './askForOrder'

export const checkout = createCheckout<SentOrder, CartNotice>({
  turn: moduleId,
  getOrders: () => store.getState().Order?.openOrders ?? [],
  putOrder: order => store.dispatch({ type: 'OPEN_ORDER_CHANGED', order }),
  endOrder: ({ trackingId }, outcome) =>
    store.dispatch({ type: 'OPEN_ORDER_ENDED', trackingId, outcome }),
  getPlaced: () => store.getState().Order?.placed,
  ask: askForOrder,
  tell: tellNews,
  getReturnPath: ({ orderId }) => `${modulePath}/checkout/${orderId}`,
})
