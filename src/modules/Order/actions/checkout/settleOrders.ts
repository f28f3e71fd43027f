import type { ApiResult } from '@/helpers/fetch/types'
import { ownState } from '@/helpers/persistence/ownState'
import type { AsyncAction } from '@/helpers/store/types'
import { checkout } from './checkout'

/** Finds out what has become of the user's open orders; the arguments only say when to ask again. */
export const settleOrders =
  (_?: object): AsyncAction<ApiResult<undefined>> =>
  async dispatch => {
    await ownState.untilKnown('Order')
    dispatch({ type: 'OLD_SUBMISSION_ADOPTED' })
    return checkout.settle()
  }
