import { AppCache } from '@/helpers/cache/AppCache'
import { device } from '@/helpers/device/device'
import { unanswered } from '@/helpers/fetch/unanswered'
import type { AppDispatch, AsyncAction } from '@/helpers/store/types'
import { replaceTheme } from '@/helpers/theme/replaceTheme'
import { withTimeLimit } from '@/helpers/timers/withTimeLimit'
import { removeTokens } from '@/helpers/tokens/removeTokens'
import { session } from '@/helpers/tokens/session'
import { sessionEnd } from '@/helpers/tokens/sessionEnd'
import { getStoredExpiry } from '@/helpers/tokens/storedExpiry'
import { leftPage } from '../helpers/leftPage'
import { userMigration } from '../helpers/userMigration'
import { accountDeletion } from './deleteAccount'
import { unregisterPushNotification } from './unregisterPushNotification'

const longestGoodbyeSeconds = 5

/** The next user of the device must not get this one's messages. */
const stopMessages = async (dispatch: AppDispatch) => {
  const { push } = device
  if (!push) return
  const [deviceUniqId] = await Promise.all([push.getDeviceId(), push.removeListeners()])
  await dispatch(unregisterPushNotification({ deviceUniqId }))
}

let isLeaving = false

/**
 * What the user has begun waits for them only when it `isRefused`: the back end has ended the sign-in.
 * A guest can't come back to theirs.
 */
export const logout =
  ({ isRefused = false } = {}): AsyncAction<void> =>
  async (dispatch, getState) => {
    // Stopping the messages takes a token, and one that can't be renewed asks for a logout itself.
    if (isLeaving) return
    isLeaving = true
    await withTimeLimit(longestGoodbyeSeconds, stopMessages(dispatch))
    isLeaving = false

    const mayReturn = isRefused && !getState().Core.user.isGuest
    const isDeleted = unanswered.has(accountDeletion)
    // One that had ended before says nothing about who has opened this window.
    const hasEndedHere = isRefused && getStoredExpiry() >= performance.timeOrigin
    if (hasEndedHere) leftPage.note()
    session.end()
    userMigration.current = undefined
    if (mayReturn) sessionEnd.note(isDeleted)
    else sessionEnd.forget()
    removeTokens()
    AppCache.flush()
    replaceTheme()
    dispatch({ type: mayReturn ? 'SESSION_ENDED' : 'LOGOUT' })
    dispatch({ type: 'RESET_STATE' })
  }
