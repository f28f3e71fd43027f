import { appHistory } from '@/helpers/navigation/appHistory'
import { openPaymentPage } from '@/helpers/payments/openPaymentPage'
import { untilStateIsKept } from '@/helpers/persistence/untilStateIsKept'
import type { AsyncAction } from '@/helpers/store/types'
import { tellNoRoom } from '@/modules/Core/context/tellNoRoom'
import { modulePath } from '../../config'
import { PaymentStage } from '../../types/PaymentStage'
import { setSubmission } from '../cartActions'

/** Opens the page on which the drafted order is paid. To be called in turn: meanwhile, others wait. */
export const payOnline = (): AsyncAction<void> => async (dispatch, getState) => {
  const { cart, draft } = getState().Order ?? {}
  if (!cart || !draft) return
  const { orderId } = draft
  dispatch(setSubmission({ orderId, payment: PaymentStage.OPEN }))
  // A browser ends this visit now, and the next one has to know.
  if (!(await untilStateIsKept())) {
    // A payment page that was opened before can still be paid.
    dispatch(setSubmission(cart.submission?.payment && cart.submission))
    return void tellNoRoom()
  }
  const path = await openPaymentPage({
    trackingId: cart.submissionTrackingId,
    returnPath: `${modulePath}/checkout/${orderId}`,
  })
  if (path) appHistory.replace(path)
}
