import type { AppDispatch, RootState } from '@/helpers/store/types'
import { session } from '@/helpers/tokens/session'
import { userMigration } from '../helpers/userMigration'

interface NextUser {
  username?: string
  currentGeoCode?: string
  isGuest?: boolean
}

/**
 * Makes somebody the user of the app. A sign-in may have run out without a logout: nothing of its
 * owner must be left. Only a guest who gets an account goes on with what they have begun.
 */
export const changeUser =
  (user: NextUser) =>
  (dispatch: AppDispatch, getState: () => RootState): void => {
    userMigration.current = undefined
    if (!getState().Core.user.isGuest) {
      session.end()
      dispatch({ type: 'RESET_STATE' })
    }
    dispatch({ type: 'LOGGED_IN', ...user })
  }
