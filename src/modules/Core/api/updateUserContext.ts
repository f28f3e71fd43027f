/*
 * Sends changed details of the user to the back end and takes them into the store when they are
 * accepted. A change is named by number, language code or location id; the full location stays in
 * the app.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import type { PreferredLocation } from '../types/UserContext'

interface Changes {
  mobile?: string
  preferredLanguageCode?: string
  preferredLocationId?: string
  /** The location of that id, to be shown until the back end tells it again. */
  preferredLocation?: PreferredLocation
}

export const updateUserContext = createApiAction<Changes>({
  argConfig: {
    mobile: { toBody: true },
    preferredLanguageCode: { toBody: true },
    preferredLocationId: { toBody: true },
    preferredLocation: {},
  },
  preRequest: mainApi('POST', '/v2/user/context'),
  then: {
    // Acceptance is enough to update the store, without another reading of the context. The
    // language code is not part of this action, and a detail that was not changed arrives as
    // undefined.
    202: (_, dispatch, { mobile, preferredLocation }) =>
      dispatch({ type: 'USER_CONTEXT_UPDATE_ACCEPTED', mobile, preferredLocation }),
    other: failWith('Error attempting to update user context'),
  },
  mock: mockResponse.updateUserContext,
})
