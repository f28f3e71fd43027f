import type { AsyncAction } from '@/helpers/store/types'
import { takeTurn } from '@/helpers/turns/takeTurn'
import { moduleId } from '../../config'
import type { PaymentModality } from '../../types/PaymentModality'
import { setSubmission } from '../cartActions'
import { finishSubmission } from './finishSubmission'
import { prepareOrder } from './prepareOrder'
import { submitOrder } from './submitOrder'
import { tellNotice } from './tellNotice'
import { wasOrdered } from './wasOrdered'

/**
 * Orders the cart, and says how that has ended wherever the user is by then. There is one checkout at
 * a time, and no other window touches the cart meanwhile.
 */
export const checkOut =
  (paymentMethod: PaymentModality): AsyncAction<void> =>
  async (dispatch, getState) => {
    const { cart, draft } = getState().Order ?? {}
    if (!cart || !draft || cart.submission) return
    dispatch(setSubmission({}))
    await takeTurn(moduleId, async () => {
      // Another window may have taken it for one whose page was closed.
      dispatch(setSubmission({}))
      const { isReady, notice } = await dispatch(prepareOrder(paymentMethod, draft.total))
      if (isReady) return dispatch(submitOrder(paymentMethod))
      if (!notice) return dispatch(finishSubmission(await dispatch(wasOrdered(draft))))
      dispatch(setSubmission())
      dispatch(tellNotice(notice))
    })
  }
