import { apiSettings } from '@/helpers/fetch/apiSettings'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import type { TokenResponse } from '@/helpers/tokens/types'
import { mockResponse } from '../mockResponse'
import { startSession } from './startSession'
import { tokenRequest } from './tokenRequest'

interface Credentials {
  username: string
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
    username: { toBody: true, toThen: true },
    psw: { toBody: true, rename: 'password' },
    client_id: { toBody: true, defaultValue: () => apiSettings.clientId },
    grant_type: { toBody: true, defaultValue: () => 'password' },
    scope: { toBody: true },
    geoCode: { toThen: true },
    currentLanguageCode: { toThen: true },
  },
  preRequest: tokenRequest,
  lockAction: { type: 'LOGIN_START' },
  releaseAction: { type: 'LOGIN_END' },
  then: {
    200: (tokens, dispatch, { geoCode: currentGeoCode, ...session }) =>
      dispatch(startSession(tokens, { currentGeoCode, ...session })),
    other: failWith('Error logging in'),
  },
  mock: mockResponse.login,
  withAccessToken: false,
})
