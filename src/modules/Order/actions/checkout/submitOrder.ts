import { untilStateIsKept } from '@/helpers/persistence/untilStateIsKept'
import type { AsyncAction } from '@/helpers/store/types'
import { tellNotOrdered } from '../../helpers/tellOutcome'
import { PaymentModality } from '../../types/PaymentModality'
import { setSubmission } from '../cartActions'
import { postOrder } from '../postOrder'
import { finishSubmission } from './finishSubmission'
import { isOrderPlaced } from './isOrderPlaced'

/** Orders what was drafted. Where no clear answer comes, the user's orders tell how it has ended. */
export const submitOrder =
  (paymentMethod: PaymentModality): AsyncAction<void> =>
  async (dispatch, getState) => {
    const { cart, draft } = getState().Order ?? {}
    if (!cart || !draft) return
    const { orderId } = draft
    dispatch(setSubmission({ orderId }))
    // From here on the order may be accepted, even if this page is closed.
    await untilStateIsKept()
    const { responseStatus = 0 } = await dispatch(
      postOrder({
        PaymentOnPickup: paymentMethod === PaymentModality.PayOnPickup,
        OrderId: orderId,
        FacilityId: cart.facilityId,
      }),
    )
    const isRefused = responseStatus >= 400 && responseStatus < 500
    const isPlaced =
      responseStatus === 200 || (await dispatch(isOrderPlaced(cart.siteId, orderId, isRefused)))
    if (isPlaced !== undefined || isRefused) return dispatch(finishSubmission(isPlaced === true))
    dispatch(setSubmission({ orderId, isTold: true }))
    tellNotOrdered()
  }
