/*
 * Redeems the stamps of a site and hands the card from the answer to the store.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'
import { StampCollection } from '../types/StampCollection'

export const redeemStamps = createApiAction<{ siteId: string }, StampCollection>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('POST', '/v1/user/stamps/redeem'),
  answer: StampCollection,
  then: {
    // In the reducer this type marks the reward as redeemed even where the new card has another
    // one ready.
    200: (collection, dispatch, { siteId }) =>
      dispatch({ type: 'REDEEMING_STAMPS_FINISHED', siteId, collection }),
    other: failWith('Error redeeming stamps'),
  },
  mock: mockResponse.redeemStamps,
})
