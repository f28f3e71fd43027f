import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { renewAccessToken } from '@/helpers/fetch/renewAccessToken'
import { store } from '@/helpers/store/store'
import { getRefreshToken } from '@/helpers/tokens/getRefreshToken'
import { hasSession } from '@/helpers/tokens/hasSession'
import { isLoggedIn } from '@/helpers/tokens/isLoggedIn'
import { setUsername } from '@/modules/Core/actions/setUsername'
import { getUserContext } from '@/modules/Core/api/getUserContext'

/** Asks the back end only for what the last visit did not leave: the user, or a new access token. */
export const bringUserUpToDate = async (lastUser?: string | null) => {
  if (!hasSession()) return
  const { username, contactId } = store.getState().Core.user
  // The back end doesn't tell the user name, and without one nothing is kept on the device.
  const name = username ?? lastUser ?? localStorage.getItem(LOGIN_STORAGE_KEYS.USER_EMAIL)
  if (!username && name) store.dispatch(setUsername(name))

  const refreshToken = getRefreshToken()
  if (!contactId) await store.dispatch(getUserContext())
  else if (!isLoggedIn() && refreshToken) await renewAccessToken(store.dispatch, refreshToken)
}
