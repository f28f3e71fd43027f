import { core } from '@/helpers/core/coreServices'
import type { AppDispatch } from '@/helpers/store/types'
import { waitSeconds } from '@/helpers/timers/waitSeconds'
import { getRefreshToken } from '@/helpers/tokens/getRefreshToken'
import { isAccessTokenUsable } from '@/helpers/tokens/isAccessTokenUsable'
import { session } from '@/helpers/tokens/session'
import { runAlone } from '@/helpers/turns/runAlone'

const renew = async (dispatch: AppDispatch, refresh_token: string) => {
  const { id } = session
  const { responseStatus } = await dispatch(core.refreshAccessToken({ refresh_token }))
  const isRefused = responseStatus === 400 || responseStatus === 401
  // The refresh has forgotten the refused token. If there is one, somebody has signed in anew.
  if (isRefused && !getRefreshToken() && id === session.id) {
    await dispatch(core.logout({ isRefused }))
  }
}

/** A refresh token works once, so windows renew one after the other. */
const renewInTurn = (dispatch: AppDispatch, refused?: string) =>
  new Promise<boolean>(resolve => {
    const hasToken = () =>
      isAccessTokenUsable() &&
      localStorage.getItem('accessToken') !== refused &&
      !session.isTakenOver()
    runAlone('renewal', async () => {
      const refreshToken = getRefreshToken()
      // Another window may have been faster.
      if (hasToken() || !refreshToken || session.isTakenOver()) return resolve(hasToken())
      await renew(dispatch, refreshToken)
      resolve(hasToken())
      // The others see the new tokens a moment later.
      if (hasToken()) await waitSeconds(1)
    })
  })

let renewal: Promise<boolean> | undefined

/**
 * Says whether there is a usable access token now, other than the one that the back end has refused.
 * All calls that wait for one share the renewal.
 * Only a refusal signs the user out: a back end that does not answer may do so later.
 */
export const renewAccessToken = async (dispatch: AppDispatch, refused?: string) => {
  if (!getRefreshToken()) return false
  renewal ??= renewInTurn(dispatch, refused).finally(() => {
    renewal = undefined
  })
  return renewal
}
