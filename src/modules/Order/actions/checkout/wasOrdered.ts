import type { AsyncAction } from '@/helpers/store/types'
import type { OrderDraft } from '../../types/OrderDraft'
import { isOrderPlaced } from './isOrderPlaced'

/** Whether a draft has become an order: in another window, or when nobody waited for it any more. */
export const wasOrdered =
  (draft?: OrderDraft): AsyncAction<boolean> =>
  async (dispatch, getState) => {
    const { cart, lastOrder } = getState().Order ?? {}
    if (!draft) return false
    if (lastOrder?.orderId === draft.orderId) return true
    return Boolean(cart && (await dispatch(isOrderPlaced(cart.siteId, draft.orderId, true))))
  }
