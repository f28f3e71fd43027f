import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { OrdersAnswer } from '../types/ShopOrder'

export const getOrders = createApiAction<{ siteId: string }, OrdersAnswer>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: mainApi('GET', '/v3/orders'),
  answer: OrdersAnswer,
  then: {
    200: ({ orders }, dispatch, { siteId }) =>
      dispatch({ type: 'ORDERS_RETURNED', siteId, orders }),
    other: failWith('Error fetching orders.'),
  },
  mock: mockResponse.getOrders,
})
