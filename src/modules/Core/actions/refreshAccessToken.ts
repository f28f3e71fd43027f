import { apiSettings } from '@/helpers/fetch/apiSettings'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import type { StatusHandler } from '@/helpers/fetch/types'
import { getRefreshToken } from '@/helpers/tokens/getRefreshToken'
import { TokenResponse } from '@/helpers/tokens/types'
import { storeTokens } from '../helpers/storeTokens'
import { mockResponse } from '../mockResponse'
import { tokenRequest } from './tokenRequest'

interface Renewal {
  refresh_token: string
  client_id?: string
  grant_type?: string
}

const refuse =
  (status: number): StatusHandler<unknown, Renewal> =>
  (_, dispatch, { refresh_token }) => {
    console.log(`ERROR ${status}`)
    if (getRefreshToken() === refresh_token) localStorage.removeItem('refreshToken')
    dispatch({ type: 'TOKEN_REFRESH_END' })
  }

/**
 * Renews the sign-in. What becomes of it counts only while its refresh token is the stored one:
 * the user may log out, or another window renew the sign-in, before the answer is there.
 */
export const refreshAccessToken = createApiAction<Renewal, TokenResponse>({
  argConfig: {
    client_id: { defaultValue: () => apiSettings.clientId, toBody: true },
    grant_type: { defaultValue: () => 'refresh_token', toBody: true },
    refresh_token: { toBody: true },
  },
  preRequest: tokenRequest,
  releaseAction: { type: 'TOKEN_REFRESH_END' },
  answer: TokenResponse,
  then: {
    200: (tokens, dispatch, { refresh_token }) => {
      if (getRefreshToken() === refresh_token) storeTokens(tokens)
      dispatch({ type: 'TOKEN_REFRESH_END' })
    },
    400: refuse(400),
    401: refuse(401),
    other: failWith('Error refreshing access token'),
  },
  mock: mockResponse.refreshAccessToken,
  withAccessToken: false,
})
