/*
 * Defines the call that fetches the user's event preferences, without arguments, and dispatches
 * them as they come. It sets no lock action, unlike the calls for the list and for one event.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { PreferencesAnswer } from '../types/EventPreference'

export const getPreferences = createApiAction<object, PreferencesAnswer>({
  argConfig: {},
  preRequest: mainApi('GET', '/v2/preferences'),
  answer: PreferencesAnswer,
  then: {
    200: ({ preferences }, dispatch) => dispatch({ type: 'PREFERENCES_SUCCESS', preferences }),
    other: failWith('Error fetching preferences'),
  },
  mock: mockResponse.getPreferences,
})
