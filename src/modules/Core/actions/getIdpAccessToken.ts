/*
 * Trades a username and provider type for tokens and starts a session with them, as `login` does
 * with a password. No access token goes along, since this request is what brings one.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { TokenResponse } from '@/helpers/tokens/types'
import { mockResponse } from '../mockResponse'
import { startSession } from './startSession'

interface ProviderUser {
  /** "SAML" */
  type: string
  username: string
  /**
   * Not sent: its entry in `argConfig` is empty, and it is there for the 200 handler, which passes
   * it to `startSession` as `currentGeoCode`.
   */
  geocode?: string
  currentLanguageCode?: string
}

/** Signs in whom the organisation's identity provider has just let pass. */
export const getIdpAccessToken = createApiAction<ProviderUser, TokenResponse>({
  argConfig: {
    type: { toBody: true },
    username: { toBody: true },
    geocode: {},
    currentLanguageCode: {},
  },
  preRequest: mainApi('POST', '/v2/identity/token'),
  answer: TokenResponse,
  then: {
    200: (tokens, dispatch, { geocode: currentGeoCode, username, currentLanguageCode }) =>
      dispatch(startSession(tokens, { currentGeoCode, username, currentLanguageCode })),
    other: failWith('Error getting token for SSO user'),
  },
  mock: mockResponse.login,
  withAccessToken: false,
})
