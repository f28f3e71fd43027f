/*
 * Trades a username and password for tokens and starts a session with them. Client id and grant
 * type have defaults, so most callers can leave them out. Geography and language aren't sent: they
 * skip the request and reach `startSession` through the 200 handler.
 */
import { apiSettings } from '@/helpers/fetch/apiSettings'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { TokenResponse } from '@/helpers/tokens/types'
import { mockResponse } from '../mockResponse'
import { startSession } from './startSession'
import { tokenRequest } from './tokenRequest'

interface Credentials {
  username: string
  /**
   * Goes into the body as `password`, by the `rename` in `argConfig`.
   */
  psw: string
  client_id?: string
  grant_type?: string
  /** "offline_access" asks for a refresh token. */
  scope?: string
  geoCode?: string
  currentLanguageCode?: string
}

/** Resolves only when the user's context is there, with services, notifications and theme. */
export const login = createApiAction<Credentials, TokenResponse>({
  argConfig: {
    username: { toBody: true },
    psw: { toBody: true, rename: 'password' },
    client_id: { toBody: true, defaultValue: () => apiSettings.clientId },
    grant_type: { toBody: true, defaultValue: () => 'password' },
    scope: { toBody: true },
    geoCode: {},
    currentLanguageCode: {},
  },
  preRequest: tokenRequest,
  answer: TokenResponse,
  then: {
    // Hands back the result of the dispatch: if it were dropped, the login could resolve before
    // the session is ready.
    200: (tokens, dispatch, { geoCode: currentGeoCode, username, currentLanguageCode }) =>
      dispatch(startSession(tokens, { currentGeoCode, username, currentLanguageCode })),
    other: failWith('Error logging in'),
  },
  mock: mockResponse.login,
  withAccessToken: false,
})
