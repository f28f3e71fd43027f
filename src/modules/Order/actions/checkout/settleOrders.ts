import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import { checkout } from './checkout'

/** Finds out what has become of the user's open orders; the arguments only say when to ask again. */
export const settleOrders =
  (_?: object): AsyncAction<ApiResult<undefined>> =>
  dispatch => {
    dispatch({ type: 'OLD_SUBMISSION_ADOPTED' })
    return checkout.settle()
  }
