import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { TokenResponse } from '@/helpers/tokens/types'
import { mockResponse } from '../mockResponse'
import { startSession } from './startSession'

interface ProviderUser {
  /** "SAML" */
  type: string
  username: string
  geocode?: string
  currentLanguageCode?: string
}

/** Signs in whom the organisation's identity provider has just let pass. */
export const getIdpAccessToken = createApiAction<ProviderUser, TokenResponse>({
  argConfig: {
    type: { toBody: true },
    username: { toBody: true, toThen: true },
    geocode: { toThen: true },
    currentLanguageCode: { toThen: true },
  },
  preRequest: mainApi('POST', '/v2/identity/token'),
  lockAction: { type: 'LOGIN_START' },
  releaseAction: { type: 'LOGIN_END' },
  then: {
    200: (tokens, dispatch, { geocode: currentGeoCode, ...session }) =>
      dispatch(startSession(tokens, { currentGeoCode, ...session })),
    other: failWith('Error getting token for SSO user'),
  },
  mock: mockResponse.login,
  withAccessToken: false,
})
