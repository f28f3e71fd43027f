import { listOf } from '@/helpers/answers/listOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import type { AsyncAction } from '@/helpers/store/types'
import { mockResponse } from '../../mockResponse'
import { PlacedOrder } from '../../types/PlacedOrder'

/** Not the call of the history's page: an answer that was asked for earlier would not count. */
const readPlacedOrders = createApiAction<{ siteId: string }, PlacedOrder[]>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/order/history'),
  answer: listOf(PlacedOrder),
  then: { 200: () => {}, other: failWith('Error looking for an order') },
  mock: mockResponse.getOrderHistory,
})

/** Whether the back end has accepted an order; nothing when it can't be asked. */
export const isOrderPlaced =
  (siteId: string, orderId: number): AsyncAction<boolean | undefined> =>
  async dispatch => {
    const { ok, responseData } = await dispatch(readPlacedOrders({ siteId }))
    if (!ok) return
    // What is "Assembled" may only be a draft.
    const isPlaced = (order: PlacedOrder) =>
      order.orderId === orderId && order.status !== 'Assembled'
    return Array.isArray(responseData) && responseData.some(isPlaced)
  }
