import type { ApiResult } from '@/helpers/fetch/types'
import { createCheckout } from '@/helpers/orders/createCheckout'
import { ownState } from '@/helpers/persistence/ownState'
import { store } from '@/helpers/store/store'
import type { AsyncAction } from '@/helpers/store/types'
import { modulePath, turn } from '../config'
import { tellNews } from '../helpers/tellNews'
import type { SentShopOrder } from '../types/ShopDraftOrder'
import { askForOrder } from './askForOrder'

export const checkout = createCheckout<SentShopOrder>({
  turn,
  getOrders: () => store.getState().Shop?.openOrders ?? [],
  putOrder: order => store.dispatch({ type: 'SHOP_ORDER_CHANGED', order }),
  endOrder: ({ trackingId }, outcome) =>
    store.dispatch({ type: 'SHOP_ORDER_ENDED', trackingId, outcome }),
  ask: askForOrder,
  tell: tellNews,
  getReturnPath: ({ orderId }) => `${modulePath}/checkout/${orderId}`,
})

/** Finds out what has become of the user's open orders; the arguments only say when to ask again. */
export const settleOrders =
  (_?: object): AsyncAction<ApiResult<undefined>> =>
  async dispatch => {
    await ownState.untilKnown('Shop')
    dispatch({ type: 'OLD_SHOP_ORDERS_ADOPTED' })
    return checkout.settle()
  }
