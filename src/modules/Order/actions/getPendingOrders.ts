/*
 * Fetches open orders for one restaurant of a site and stores them by restaurant.
 */
import { listOf } from '@/helpers/answers/listOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'
import { PendingOrder } from '../types/PendingOrder'

/**
 * Both ids go into the query, but only `facilityId` goes on to the store with the answer.
 */
interface Restaurant {
  siteId: string
  facilityId: string
}

/** The user's open orders at a restaurant. */
export const getPendingOrders = createApiAction<Restaurant, PendingOrder[]>({
  argConfig: { siteId: { toQueryString: true }, facilityId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/order/pending'),
  answer: listOf(PendingOrder),
  then: {
    // An empty list is dispatched like any other, so the store also learns that nothing is open.
    200: (orders, dispatch, { facilityId }) =>
      dispatch({ type: 'PENDING_ORDERS_FETCHED', facilityId, orders }),
    other: failWith('Error fetching pending orders'),
  },
  mock: mockResponse.getPendingOrders,
})
