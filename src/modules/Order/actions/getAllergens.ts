/*
 * Fetches the allergens of a site and puts them into the store. The answer is checked as a list of
 * `OrderAllergen` before the handler for 200 gets it; other statuses go to `failWith`.
 */
import { listOf } from '@/helpers/answers/listOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'
import { OrderAllergen } from '../types/MenuAllergen'

/** The kinds of allergens that one can filter by at a site. */
export const getAllergens = createApiAction<{ siteId: string }, OrderAllergen[]>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/menu/allergens'),
  answer: listOf(OrderAllergen),
  then: {
    // The site id is taken from the request, so the allergens are filed under the site that was
    // asked for.
    200: (allergens, dispatch, { siteId }) =>
      dispatch({ type: 'FETCHED_ALLERGENS', siteId, allergens }),
    other: failWith('Error fetching allergens'),
  },
  mock: mockResponse.getAllergens,
})
