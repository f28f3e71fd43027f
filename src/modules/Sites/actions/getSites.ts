/*
 * Fetches the sites available to the user and dispatches them to the store.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { SitesAnswer } from '@/modules/Core/types/Site'
import { mockResponse } from '../mockResponse'

export const getSites = createApiAction<object, SitesAnswer>({
  argConfig: {},
  preRequest: mainApi('GET', '/v4/sites/available-sites'),
  answer: SitesAnswer,
  then: {
    // Any other status goes to failWith, so this action puts no list in the store then.
    200: ({ sites }, dispatch) => dispatch({ type: 'SITE_FETCHING_SUCCESS', sites }),
    other: failWith('Error fetching sites'),
  },
  mock: mockResponse.getSites,
})
