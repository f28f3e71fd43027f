import { core } from '@/helpers/core/coreServices'
import type { AppDispatch } from '@/helpers/store/types'
import { getRefreshToken } from '@/helpers/tokens/getRefreshToken'
import { isAccessTokenUsable } from '@/helpers/tokens/isAccessTokenUsable'

const renew = async (dispatch: AppDispatch, refreshToken: string) => {
  const { refreshAccessToken, logout } = core
  const { responseStatus } = await dispatch(refreshAccessToken({ refresh_token: refreshToken }))
  const isRefused = responseStatus === 400 || responseStatus === 401
  // The refresh has forgotten the refused token. If there is one, another window has renewed it.
  if (isRefused && !getRefreshToken()) await dispatch(logout())
  return isAccessTokenUsable()
}

let renewal: Promise<boolean> | undefined

/**
 * Says whether there is a usable access token now. All calls that wait for one share the renewal.
 * Only a refusal signs the user out: a back end that does not answer may do so later.
 */
export const renewAccessToken = (dispatch: AppDispatch, refreshToken: string) => {
  renewal ??= renew(dispatch, refreshToken).finally(() => {
    renewal = undefined
  })
  return renewal
}
