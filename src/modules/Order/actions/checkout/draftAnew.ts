import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import { getOrderOfCart } from '../../helpers/cart/getOrderOfCart'
import { isPriced } from '../../helpers/cart/isPriced'
import type { OrderDraft } from '../../types/OrderDraft'
import type { OrderType } from '../../types/OrderType'
import { priceCart } from './priceCart'

/**
 * For a cart that can be had, but of which the back end takes no draft: the payment of its order may
 * have begun. What has not changed since is paid as it is; anything else is another order.
 */
export const draftAnew =
  (orderType?: OrderType, canStay = true): AsyncAction<ApiResult<OrderDraft>> =>
  async (dispatch, getState) => {
    const { cart, draft } = getState().Order ?? {}
    if (!cart) return {}
    const isSent = getOrderOfCart(getState().Order) !== undefined
    if (canStay && draft && isSent && isPriced(cart, draft)) {
      return { ok: true, responseData: draft }
    }
    dispatch({ type: 'CART_RENEWED' })
    return dispatch(priceCart(orderType))
  }
