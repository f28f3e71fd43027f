import type { AsyncAction } from '@/helpers/store/types'
import { takeTurn } from '@/helpers/turns/takeTurn'
import { moduleId } from '../../config'
import { payOnline } from './payOnline'
import { settleDraft } from './settleDraft'

/** Goes on with a payment that was left, unless it has been made since. */
export const continuePayment = (): AsyncAction<void> => (dispatch, getState) =>
  takeTurn(moduleId, async () => {
    const { cart, draft } = getState().Order ?? {}
    if (!cart?.submission?.payment || (await dispatch(settleDraft(draft)))) return
    await dispatch(payOnline())
  })
