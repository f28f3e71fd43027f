/*
 * Fetches the details of one facility by its id and passes them to the store.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { Facility } from '../types/Facility'

export const getOne = createApiAction<{ id: string }, Facility>({
  argConfig: { id: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/facility'),
  answer: Facility,
  then: {
    // No site goes along: the action carries the facility alone, with no place in a site's list.
    200: (item, dispatch) => dispatch({ type: 'FACILITIES_SUCCESS_ONE', item }),
    other: failWith('Error fetching content details'),
  },
  mock: mockResponse.getOne,
})
