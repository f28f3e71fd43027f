/*
 * Fetches the facilities of one site and passes them to the store.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { FacilitiesAnswer } from '../types/Facility'

export const getAll = createApiAction<{ siteId: string }, FacilitiesAnswer>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/facility/list'),
  answer: FacilitiesAnswer,
  then: {
    // The answer is filed under the site that was asked for, which may no longer be the one the
    // user is at.
    200: ({ facilities }, dispatch, { siteId }) =>
      dispatch({ type: 'FACILITIES_SUCCESS_ALL', siteId, facilities }),
    other: failWith('Error fetching content list'),
  },
  mock: mockResponse.getAll,
})
