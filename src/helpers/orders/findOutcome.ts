import { askUntil, type Search } from '@/helpers/timers/askUntil'
import { OrderOutcome } from './OrderOutcome'

interface OutcomeSearch extends Omit<Search<OrderOutcome>, 'isFinal'> {
  /** Usually a draft or an open payment may still change. */
  isFinal?: Search<OrderOutcome>['isFinal']
}

const isSettled = (outcome: OrderOutcome) =>
  outcome !== OrderOutcome.DRAFT && outcome !== OrderOutcome.PAYMENT_AWAITED

/**
 * Finds out what has become of an order whose answer was lost, or whose payment was begun. It asks
 * ten times, a second apart, and ends after ten seconds also on a line that hangs:
 *
 *     const ask = async () => {
 *       const { ok, responseData } = await dispatch(getSubmissionStatus({ id }))
 *       return ok && responseData ? readOutcome(responseData.status) : undefined
 *     }
 *     const outcome = await findOutcome({ ask })
 *
 * Gives the last that is known. Nothing means that nobody can say yet: keep the order where it is,
 * tell so ("Ref: Outcome is unknown"), and ask again when the cart is opened, before it is sent again.
 */
export const findOutcome = ({ isFinal = isSettled, ...search }: OutcomeSearch) =>
  askUntil({ isFinal, ...search })
