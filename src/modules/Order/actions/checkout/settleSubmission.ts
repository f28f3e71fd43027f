import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import { takeTurn } from '@/helpers/turns/takeTurn'
import { moduleId } from '../../config'
import { tellOrderedElsewhere } from '../../helpers/tellOutcome'
import { setSubmission } from '../cartActions'
import { finishSubmission } from './finishSubmission'
import { isOrderPlaced } from './isOrderPlaced'

const settle: AsyncAction<ApiResult<unknown>> = async (dispatch, getState) => {
  const cart = getState().Order?.cart
  if (!cart?.submission) return { ok: true }
  const { orderId, isTold } = cart.submission
  if (orderId === undefined) {
    dispatch(setSubmission())
    return { ok: true }
  }
  const isPlaced = await dispatch(isOrderPlaced(cart.siteId, orderId))
  if (isPlaced === undefined) return { ok: false }
  dispatch(finishSubmission(isPlaced, isTold))
  return { ok: true }
}

/** Finds out how a checkout has ended whose page was closed, or that got no answer. */
export const settleSubmission =
  (): AsyncAction<ApiResult<unknown>> => async (dispatch, getState) => {
    const before = getState().Order?.lastOrder
    const result = await takeTurn(moduleId, () => dispatch(settle))
    const last = getState().Order?.lastOrder
    if (last && last !== before) tellOrderedElsewhere()
    return result
  }
