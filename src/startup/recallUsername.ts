import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { store } from '@/helpers/store/store'
import { setUsername } from '@/modules/Core/actions/setUsername'

/** The back end doesn't tell the user name, and without one nothing is kept on the device. */
export const recallUsername = (lastUser?: string | null) => {
  if (store.getState().Core.user.username) return
  const name = lastUser ?? localStorage.getItem(LOGIN_STORAGE_KEYS.USER_EMAIL)
  if (name) store.dispatch(setUsername(name))
}
