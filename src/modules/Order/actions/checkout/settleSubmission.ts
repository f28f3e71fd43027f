/*
 * Looks up what has become of the submission noted in the cart, and ends it accordingly. The
 * public action runs `settle` in a turn of the module, and `settle` reads the submission only once
 * it has that turn, so it works on what earlier turns have left. Afterwards the last order is
 * compared with the one from before.
 */
import type { ApiResult } from '@/helpers/fetch/types'
import type { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import type { AsyncAction } from '@/helpers/store/types'
import { takeTurn } from '@/helpers/turns/takeTurn'
import { moduleId } from '../../config'
import { tellOrderedElsewhere } from '../../helpers/tellOutcome'
import { CartNotice } from '../../types/CartNotice'
import { setSubmission } from '../cartActions'
import { endPayment } from './endPayment'
import { endSubmission } from './endSubmission'
import { findOrder } from './findOrder'
import { tellNotice } from './tellNotice'

/** What is known of an order that is still none. */
type Settlement = AsyncAction<ApiResult<OrderOutcome>>

const settle: Settlement = async (dispatch, getState) => {
  const { submission } = getState().Order?.cart ?? {}
  if (!submission) return { ok: true }
  const { orderId, payment } = submission
  // Without an order id there is nothing to look up, so the submission is reset and the user is
  // told.
  if (orderId === undefined) {
    dispatch(setSubmission())
    dispatch(tellNotice(CartNotice.CUT_OFF))
    return { ok: true }
  }
  // A payment gets 10 attempts, a plain submission 4.
  const outcome = await dispatch(findOrder({ orderId, payment, attempts: payment ? 10 : 4 }))
  // With no outcome the submission is left as it is, so a later call can ask again.
  if (!outcome) return { ok: false }
  dispatch(payment ? endPayment(outcome, payment) : endSubmission(outcome))
  return { ok: true, responseData: outcome }
}

/** Finds out how a checkout has ended whose page was closed, that got no answer, or is paid online. */
export const settleSubmission = (): Settlement => async (dispatch, getState) => {
  const before = getState().Order?.lastOrder
  const result = await takeTurn(moduleId, () => dispatch(settle))
  const last = getState().Order?.lastOrder
  // Compared by reference, and across the wait for the turn as well: an order that arrived in the
  // state during that wait also counts, while one that was there before is not told again.
  if (last && last !== before) tellOrderedElsewhere()
  return result
}
