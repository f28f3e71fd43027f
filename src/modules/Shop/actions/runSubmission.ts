import { store } from '@/helpers/store/store'
import { takeTurn } from '@/helpers/turns/takeTurn'
import { turn } from '../config'
import { tellOutcome } from '../helpers/tellOutcome'
import type { Submission } from '../types/ShopState'

/**
 * There is one at a time. It goes on whatever page is shown, and nothing changes the cart meanwhile.
 * What is run gives false where the order could not be confirmed.
 */
export const runSubmission = async (submission: Submission, submit: () => Promise<boolean>) => {
  if (store.getState().Shop?.submission) return
  store.dispatch({ type: 'SUBMISSION_STARTED', submission })
  try {
    const isSettled = await takeTurn(turn, submit)
    if (!isSettled) tellOutcome(false)
  } finally {
    store.dispatch({ type: 'SUBMISSION_ENDED' })
  }
}
