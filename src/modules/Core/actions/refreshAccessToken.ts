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
  (_data, _dispatch, { refresh_token }) => {
    console.log(`ERROR ${status}`)
    if (getRefreshToken() === refresh_token) localStorage.removeItem('refreshToken')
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
  answer: TokenResponse,
  then: {
    200: (tokens, _, { refresh_token }) => {
      if (getRefreshToken() === refresh_token) storeTokens(tokens)
    },
    400: refuse(400),
    401: refuse(401),
    other: failWith('Error refreshing access token'),
  },
  mock: mockResponse.refreshAccessToken,
  withAccessToken: false,
  isPersonal: false,
})
