import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import type { AsyncAction } from '@/helpers/store/types'
import { setSubmission } from '../cartActions'
import { checkMenu } from './checkMenu'
import { checkTime } from './checkTime'
import { findOrder } from './findOrder'
import { settleDraft } from './settleDraft'
import { tellNotice } from './tellNotice'

/**
 * Finds out why the back end refuses the cart: it may be ordered already, something in it may be sold
 * out, or its time taken. Says whether the user has been told.
 */
export const explainRefusal = (): AsyncAction<boolean> => async (dispatch, getState) => {
  const { draft } = getState().Order ?? {}
  if (await dispatch(settleDraft(draft))) return true
  const notice = (await dispatch(checkMenu())).notice ?? (await dispatch(checkTime()))
  if (notice) {
    dispatch(setSubmission())
    dispatch(tellNotice(notice))
    return true
  }
  const outcome = draft && (await dispatch(findOrder({ orderId: draft.orderId, attempts: 1 })))
  // The kitchen may have turned it down after it was sent, or paid: nothing can be made of it any more.
  if (outcome === OrderOutcome.REFUSED) dispatch({ type: 'CART_REFUSED' })
  return false
}
