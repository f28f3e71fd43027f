import { formatDay } from '@/helpers/dates/formatDay'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { PaymentStage } from '../../types/PaymentStage'
import { setSubmission } from '../cartActions'
import { finishSubmission } from './finishSubmission'

const { DRAFT, PLACED, REFUSED } = OrderOutcome

/**
 * Ends a payment online by what the back end says of it. As long as somebody may still pay, or may
 * have paid, the cart stays as it is. Another try goes on with the same order, so that nobody pays twice.
 */
export const endPayment =
  (outcome: OrderOutcome, stage: PaymentStage) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const isPast = (getState().Order?.cart?.date ?? '') < formatDay(new Date())
    const isUnpaid = outcome === DRAFT
    if (outcome === PLACED) dispatch(finishSubmission(true))
    else if (outcome === REFUSED || (isUnpaid && stage === PaymentStage.FAILED)) {
      dispatch(finishSubmission(false))
    } else if (isPast || (isUnpaid && stage === PaymentStage.GIVEN_UP)) dispatch(setSubmission())
  }
