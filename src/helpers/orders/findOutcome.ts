import { waitSeconds } from '@/helpers/timers/waitSeconds'
import { withTimeLimit } from '@/helpers/timers/withTimeLimit'
import { forThisUser } from '@/helpers/tokens/forThisUser'
import { OrderOutcome } from './OrderOutcome'

interface Search {
  /** Asks the back end once; nothing when it doesn't say. */
  ask: () => Promise<OrderOutcome | undefined>
  /** Whether an outcome ends the search. Usually a draft or an open payment may still change. */
  isFinal?: (outcome: OrderOutcome) => boolean
  attempts?: number
}

const secondsToWait = 10

const isSettled = (outcome: OrderOutcome) =>
  outcome === OrderOutcome.PLACED || outcome === OrderOutcome.REFUSED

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
export const findOutcome = async ({ ask, isFinal = isSettled, attempts = 10 }: Search) => {
  const end = Date.now() + secondsToWait * 1000
  let outcome: OrderOutcome | undefined
  for (let attempt = 1; attempt <= attempts && Date.now() < end; attempt += 1) {
    if (attempt > 1) await forThisUser(waitSeconds(1))
    const secondsLeft = (end - Date.now()) / 1000
    outcome = (await forThisUser(withTimeLimit(secondsLeft, ask()))) ?? outcome
    if (outcome && isFinal(outcome)) break
  }
  return outcome
}
