import { apiSettings } from '@/helpers/fetch/apiSettings'
import { storeText } from '@/helpers/persistence/storeText'
import { decodeJwtPayload } from './decodeJwtPayload'
import { removeTokens } from './removeTokens'
import { session } from './session'
import { sessionEnd } from './sessionEnd'
import type { TokenResponse } from './types'

const longestToken = 4000
const hour = 3_600_000

/** When the token runs out, in milliseconds; not a number when it doesn't say. */
const getTokenExp = (accessToken: string) => {
  if (apiSettings.useMockData) return Date.now() + hour
  const { exp = Number.NaN } = decodeJwtPayload<{ exp?: number }>(accessToken) || {}
  return exp * 1000
}

/** Counted from the receipt, a life is right on a device whose clock is wrong. */
const getExpiry = ({ access_token, expires_in }: TokenResponse) =>
  expires_in ? Date.now() + expires_in * 1000 : getTokenExp(access_token)

/**
 * Says whether the answer could be stored; when not, nobody is signed in any more. Only a sign-in
 * names the owner: a renewal changes nothing about it.
 */
export const saveTokens = (tokens: TokenResponse, owner?: string) => {
  const { access_token, refresh_token } = tokens
  const expiry = access_token && access_token.length <= longestToken && getExpiry(tokens)
  if (!expiry) {
    removeTokens()
    return false
  }
  if (owner) session.setOwner(owner)
  sessionEnd.forget()
  if (!refresh_token) localStorage.removeItem('refreshToken')
  const isStored =
    storeText(localStorage, 'accessToken', access_token) &&
    storeText(localStorage, 'accessTokenValidTill', String(expiry)) &&
    (!refresh_token || storeText(localStorage, 'refreshToken', refresh_token))
  if (!isStored) removeTokens()
  return isStored
}
