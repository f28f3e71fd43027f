import type { AsyncAction } from '@/helpers/store/types'
import { takeTurn } from '@/helpers/turns/takeTurn'
import { moduleId } from '../../config'
import { CartNotice } from '../../types/CartNotice'
import { PaymentModality } from '../../types/PaymentModality'
import { setSubmission } from '../cartActions'
import { explainRefusal } from './explainRefusal'
import { finishSubmission } from './finishSubmission'
import { payOnline } from './payOnline'
import { prepareOrder } from './prepareOrder'
import { settleDraft } from './settleDraft'
import { submitOrder } from './submitOrder'
import { tellNotice } from './tellNotice'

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
      const isPaidOnline = paymentMethod === PaymentModality.PayNow
      // An earlier payment may have gone through since.
      if (isPaidOnline && (await dispatch(settleDraft(draft)))) return
      const preparation = await dispatch(prepareOrder(paymentMethod, draft.total))
      if (preparation.isReady) {
        return dispatch(isPaidOnline ? payOnline() : submitOrder(paymentMethod))
      }
      if (!preparation.notice && (await dispatch(explainRefusal()))) return
      const notice = preparation.notice ?? (preparation.isUnheard && CartNotice.CUT_OFF)
      if (!notice) return dispatch(finishSubmission(false))
      dispatch(setSubmission())
      dispatch(tellNotice(notice))
    })
  }
