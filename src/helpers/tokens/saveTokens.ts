import { getTokenExp } from './getTokenExp'
import { removeTokens } from './removeTokens'
import type { TokenResponse } from './types'

const longestToken = 4000

/** Says whether the answer could be stored; when not, nobody is signed in any more. */
export const saveTokens = ({ access_token, refresh_token }: TokenResponse) => {
  const expiry = access_token && access_token.length <= longestToken && getTokenExp(access_token)
  if (!access_token || !expiry) {
    removeTokens()
    return false
  }
  localStorage.setItem('accessToken', access_token)
  localStorage.setItem('accessTokenValidTill', String(expiry))
  if (refresh_token) localStorage.setItem('refreshToken', refresh_token)
  else localStorage.removeItem('refreshToken')
  return true
}
