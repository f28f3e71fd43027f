import { store } from '@/helpers/store/store'
import { takeTurn } from '@/helpers/turns/takeTurn'
import { turn } from '../config'
import type { Submission } from '../types/ShopState'

/** There is one at a time. It goes on whatever page is shown, and nothing changes the cart meanwhile. */
export const runSubmission = async (submission: Submission, submit: () => Promise<void>) => {
  if (store.getState().Shop?.submission) return
  store.dispatch({ type: 'SUBMISSION_STARTED', submission })
  try {
    await takeTurn(turn, submit)
  } finally {
    store.dispatch({ type: 'SUBMISSION_ENDED' })
  }
}
