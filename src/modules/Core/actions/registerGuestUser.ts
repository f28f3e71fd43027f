/*
 * Has the back end create a guest and makes that guest the current user. The tokens are stored
 * first, then changeUser tells the store who is there. Both are left out if the user is no longer
 * on the LetsGo page when the answer comes.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { appHistory } from '@/helpers/navigation/appHistory'
import { TokenResponse } from '@/helpers/tokens/types'
import { pagePaths } from '../config/pagePaths'
import { storeTokens } from '../helpers/storeTokens'
import { mockResponse } from '../mockResponse'
import { changeUser } from './changeUser'

interface Guest {
  contractId?: string
  siteId?: string
  /**
   * Not sent, as its entry in argConfig is empty; it is only handed on to changeUser.
   */
  currentGeoCode?: string
}

export const registerGuestUser = createApiAction<Guest, TokenResponse>({
  argConfig: {
    contractId: { toBody: true },
    siteId: { toBody: true },
    currentGeoCode: {},
  },
  preRequest: mainApi('POST', '/v3/registrations/guestusers'),
  answer: TokenResponse,
  then: {
    200: (tokens, dispatch, { currentGeoCode }) => {
      // Whoever has gone back meanwhile is about to sign in another way.
      if (appHistory.location.pathname !== pagePaths.LetsGo) return
      // All guests share one name.
      storeTokens(tokens, `guest ${Math.random()}`)
      // The random owner stored with the tokens tells one guest from another, which this shared
      // name cannot do.
      dispatch(changeUser({ currentGeoCode, username: 'guest_user', isGuest: true }))
    },
    other: failWith('Error registering user'),
  },
  mock: mockResponse.registerGuestUser,
  withAccessToken: false,
})
