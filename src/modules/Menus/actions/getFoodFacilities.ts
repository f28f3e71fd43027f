/*
 * Fetches the facilities that cook at a site and files them in the store under that site. Statuses
 * without a handler of their own go to failWith.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { FacilitiesAnswer } from '@/modules/Facilities/types/Facility'
import { mockResponse } from '../mockResponse'

export const getFoodFacilities = createApiAction<{ siteId: string }, FacilitiesAnswer>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: mainApi('GET', '/v1/menu/facility/list'),
  answer: FacilitiesAnswer,
  then: {
    // The site is taken from the request, so a late answer is still filed under the site it was
    // asked for.
    200: ({ facilities: foodFacilities }, dispatch, { siteId }) =>
      dispatch({ type: 'GET_FOOD_FACILITIES_SUCCESS', siteId, foodFacilities }),
    other: failWith('Error fetching food facilities'),
  },
  mock: mockResponse.getFoodFacilities,
})
