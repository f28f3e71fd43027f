/*
 * Reads the card of a site and hands it to the store when the answer is a 200.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'
import { StampCollection } from '../types/StampCollection'

export const getStamps = createApiAction<{ siteId: string }, StampCollection>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/user/stamps'),
  answer: StampCollection,
  then: {
    // The site comes from the call's own argument, so a late answer still lands under the site it
    // was asked for.
    200: (collection, dispatch, { siteId }) =>
      dispatch({ type: 'FETCHING_STAMPS_FINISHED', siteId, collection }),
    other: failWith('Error fetching stamps'),
  },
  mock: mockResponse.getStamps,
})
