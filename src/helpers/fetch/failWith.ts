import type { AppAction } from '@/helpers/store/types'
import type { OtherHandler } from './types'

/** Handles every status that a call has no handler for: tells the console, and ends the call. */
export const failWith =
  (message: string, endAction?: AppAction): OtherHandler<unknown> =>
  dispatch => {
    console.error(message)
    if (endAction) dispatch(endAction)
  }
