/*
 * Fetches one order by its id, which goes into the route, and stores it together with what the
 * request knew about it.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'
import { PlacedOrder } from '../types/PlacedOrder'

interface Args {
  siteId: string
  orderId: number
  /** That of the site. */
  currency?: string
  /** An order that was confirmed meanwhile may be this one. */
  placedId?: number
}

export const getOrderDetails = createApiAction<Args, PlacedOrder>({
  argConfig: {
    siteId: { toQueryString: true },
    orderId: { toRoute: true },
    currency: {},
    placedId: {},
  },
  preRequest: foodOrderingApi('GET', '/v1/order/:orderId'),
  answer: PlacedOrder,
  then: {
    // The site and the currency are spread in last, so they win over fields of the same name in
    // the answer. Without a currency in the request, the stored one is undefined.
    200: (order, dispatch, { siteId, currency }) =>
      dispatch({ type: 'ORDER_DETAILS_FETCHED', order: { ...order, siteId, currency } }),
    other: failWith('Error fetching order details'),
  },
  mock: mockResponse.getOrderDetails,
})
