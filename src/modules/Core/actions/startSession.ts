import { LOGIN_STORAGE_KEYS } from '@/helpers/constants/loginStorageKeys'
import { storeText } from '@/helpers/persistence/storeText'
import type { AsyncAction } from '@/helpers/store/types'
import type { TokenResponse } from '@/helpers/tokens/types'
import { getUserContext } from '../api/getUserContext'
import { storeTokens } from '../helpers/storeTokens'
import { changeUser } from './changeUser'

interface Session {
  username?: string
  currentGeoCode?: string
  /** The language that the interface speaks. */
  currentLanguageCode?: string
}

/** Once the back end has let somebody in: ends with all that the first page needs. */
export const startSession =
  (tokens: TokenResponse, { currentLanguageCode, ...user }: Session): AsyncAction<void> =>
  async dispatch => {
    storeTokens(tokens, user.username?.toLowerCase())
    if (user.username) storeText(localStorage, LOGIN_STORAGE_KEYS.USER_EMAIL, user.username)
    dispatch(changeUser(user))
    await dispatch(getUserContext({ currentLanguageCode }))
  }
