/*
 * Fetches the orders of a site and puts them into the store under the site that was asked for.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { OrdersAnswer } from '../types/ShopOrder'

interface Args {
  siteId: string
  /** With an order that was confirmed since, it is another list. */
  placedId?: number
}

/**
 * `placedId` is marked for neither route nor query: it only sets one request apart from another.
 */
export const getOrders = createApiAction<Args, OrdersAnswer>({
  argConfig: { siteId: { toQueryString: true }, placedId: {} },
  preRequest: mainApi('GET', '/v3/orders'),
  answer: OrdersAnswer,
  then: {
    200: ({ orders }, dispatch, { siteId }) =>
      dispatch({ type: 'ORDERS_RETURNED', siteId, orders }),
    other: failWith('Error fetching orders.'),
  },
  mock: mockResponse.getOrders,
})
