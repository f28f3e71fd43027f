import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import { untilStateIsKept } from '@/helpers/persistence/untilStateIsKept'
import type { AsyncAction } from '@/helpers/store/types'
import { tellUnknown } from '../../helpers/tellOutcome'
import { PaymentModality } from '../../types/PaymentModality'
import { setSubmission } from '../cartActions'
import { postOrder } from '../postOrder'
import { endSubmission } from './endSubmission'
import { findOrder } from './findOrder'

/** Orders what was drafted. Where it isn't accepted at once, the user's orders tell how it has ended. */
export const submitOrder =
  (paymentMethod: PaymentModality): AsyncAction<void> =>
  async (dispatch, getState) => {
    const { cart, draft } = getState().Order ?? {}
    if (!cart || !draft) return
    const { orderId } = draft
    dispatch(setSubmission({ orderId }))
    // From here on the order may be accepted, even if this page is closed.
    await untilStateIsKept()
    const { responseStatus, mayHaveArrived } = await dispatch(
      postOrder({
        PaymentOnPickup: paymentMethod === PaymentModality.PayOnPickup,
        OrderId: orderId,
        FacilityId: cart.facilityId,
      }),
    )
    if (responseStatus === 200) return dispatch(endSubmission(OrderOutcome.PLACED))
    const outcome = await dispatch(findOrder({ orderId, attempts: mayHaveArrived ? 4 : 1 }))
    if (outcome) dispatch(endSubmission(outcome))
    else if (mayHaveArrived) tellUnknown()
    else dispatch(endSubmission(OrderOutcome.DRAFT))
  }
