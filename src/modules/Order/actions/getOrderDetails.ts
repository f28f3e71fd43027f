import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'
import { PlacedOrder } from '../types/PlacedOrder'
import { kept } from './kept'

export const getOrderDetails = createApiAction<{ siteId: string; orderId: number }, PlacedOrder>({
  argConfig: { siteId: { toQueryString: true }, orderId: { toRoute: true } },
  preRequest: foodOrderingApi('GET', '/v1/order/:orderId'),
  answer: PlacedOrder,
  then: {
    200: (order, dispatch) => dispatch(kept({ type: 'ORDER_DETAILS_FETCHED', order })),
    other: failWith('Error fetching order details'),
  },
  mock: mockResponse.getOrderDetails,
})
