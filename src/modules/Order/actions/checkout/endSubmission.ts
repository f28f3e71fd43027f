import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import type { AppDispatch } from '@/helpers/store/types'
import { finishSubmission } from './finishSubmission'

const { DRAFT, REFUSED } = OrderOutcome

/** Ends a try to order the cart by what the back end says of the order that was sent. */
export const endSubmission = (outcome: OrderOutcome) => (dispatch: AppDispatch) => {
  if (outcome === REFUSED) dispatch({ type: 'CART_REFUSED' })
  dispatch(finishSubmission(outcome !== DRAFT && outcome !== REFUSED))
}
