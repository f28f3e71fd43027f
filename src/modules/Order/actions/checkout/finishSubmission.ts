import type { AppDispatch } from '@/helpers/store/types'
import { tellNotOrdered, tellOrdered } from '../../helpers/tellOutcome'
import { setSubmission } from '../cartActions'

/** Ends a try to order the cart, as soon as it is known how it has ended. */
export const finishSubmission = (isAccepted: boolean) => (dispatch: AppDispatch) => {
  if (isAccepted) {
    dispatch({ type: 'ORDER_REQUEST_FINISHED' })
    tellOrdered()
    return
  }
  dispatch(setSubmission())
  tellNotOrdered()
}
