import { apiSettings } from '@/helpers/fetch/apiSettings'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { TokenResponse } from '@/helpers/tokens/types'
import { mockResponse } from '../mockResponse'
import type { CoreAction } from '../types/CoreAction'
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
    other: dispatch => {
      dispatch<CoreAction>({ type: 'LOGIN_END' })
      console.log('Error getting token for SSO user')
    },
  },
  mock: apiSettings.useMockData && mockResponse.login,
  withAccessToken: false,
})
