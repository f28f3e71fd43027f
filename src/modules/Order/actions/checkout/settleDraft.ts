import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import type { AsyncAction } from '@/helpers/store/types'
import type { OrderDraft } from '../../types/OrderDraft'
import { PaymentStage } from '../../types/PaymentStage'
import { setSubmission } from '../cartActions'
import { findOrder } from './findOrder'
import { finishSubmission } from './finishSubmission'

/**
 * A draft may have become an order in another window, or when nobody waited for it any more. Says
 * whether it has: then the cart is not ordered again.
 */
export const settleDraft =
  (draft?: OrderDraft): AsyncAction<boolean> =>
  async (dispatch, getState) => {
    const { cart, lastOrder } = getState().Order ?? {}
    if (!draft || !cart) return false
    const { orderId } = draft
    const outcome =
      lastOrder?.orderId === orderId
        ? OrderOutcome.PLACED
        : await dispatch(findOrder({ orderId, attempts: 1 }))
    if (outcome === OrderOutcome.PLACED) dispatch(finishSubmission(true))
    else if (outcome === OrderOutcome.PAYMENT_AWAITED) {
      dispatch(setSubmission({ orderId, payment: PaymentStage.DONE }))
    } else return false
    return true
  }
