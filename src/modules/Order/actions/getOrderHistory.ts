/*
 * Fetches the user's former orders at a site and stores them under that site. `placedId` has no
 * place in the query; it only makes the arguments differ once another order is confirmed.
 */
import { listOf } from '@/helpers/answers/listOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'
import { PlacedOrder } from '../types/PlacedOrder'

interface Args {
  siteId: string
  /** With an order that was confirmed since, it is another list. */
  placedId?: number
}

export const getOrderHistory = createApiAction<Args, PlacedOrder[]>({
  argConfig: { siteId: { toQueryString: true }, placedId: {} },
  preRequest: foodOrderingApi('GET', '/v1/order/history'),
  answer: listOf(PlacedOrder),
  then: {
    // The whole list is passed on at once, with the site from the request.
    200: (orders, dispatch, { siteId }) =>
      dispatch({ type: 'ORDER_HISTORY_FETCHED', siteId, orders }),
    other: failWith('Error fetching order history'),
  },
  mock: mockResponse.getOrderHistory,
})
