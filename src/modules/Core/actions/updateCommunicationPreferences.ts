/*
 * Saves what the user allows to be sent to them. Once the back end has accepted it, the same
 * values go to the store, so the two agree without the context being loaded again.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { lastWins } from '@/helpers/fetch/lastWins'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import type { CommunicationPreferences } from '../types/UserContext'

const update = createApiAction<CommunicationPreferences>({
  argConfig: {
    allowContent: { toBody: true },
    allowOffers: { toBody: true },
  },
  preRequest: mainApi('POST', '/v2/user/communicationpreferenceslite'),
  then: {
    // The answer is not read: the store gets the preferences that were sent, and gets them only
    // after a 202.
    202: (_, dispatch, preferences) =>
      dispatch({ type: 'COMMUNICATION_PREFERENCES_UPDATED', ...preferences }),
    other: failWith('Error updating communication preferences'),
  },
  mock: mockResponse.updateCommunicationPreferences,
})

/**
 * The bare action stays private, so that quick changes one after the other all go through
 * lastWins.
 */
export const updateCommunicationPreferences = lastWins(update)
