import { createCheckout } from '@/helpers/orders/createCheckout'
import { store } from '@/helpers/store/store'
import { moduleId, modulePath } from '../../config'
import { tellNews } from '../../helpers/tellNews'
import type { SentOrder } from '../../types/SentOrder'
import { askForOrder } from './askForOrder'

export const checkout = createCheckout<SentOrder>({
  turn: moduleId,
  getOrders: () => store.getState().Order?.openOrders ?? [],
  putOrder: order => store.dispatch({ type: 'OPEN_ORDER_CHANGED', order }),
  endOrder: ({ trackingId }, outcome) =>
    store.dispatch({ type: 'OPEN_ORDER_ENDED', trackingId, outcome }),
  ask: askForOrder,
  tell: tellNews,
  getReturnPath: ({ orderId }) => `${modulePath}/checkout/${orderId}`,
})
