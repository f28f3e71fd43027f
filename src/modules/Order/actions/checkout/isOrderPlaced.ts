import { listOf } from '@/helpers/answers/listOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import type { AsyncAction } from '@/helpers/store/types'
import { waitSeconds } from '@/helpers/timers/waitSeconds'
import { forThisUser } from '@/helpers/tokens/forThisUser'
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

/** When to look again for an order whose answer never came: the back end may still be at it. */
const pauses = [0, 1, 2]

/** Whether the back end has accepted an order; nothing when it can't be asked. */
export const isOrderPlaced =
  (siteId: string, orderId: number, isAnswered = false): AsyncAction<boolean | undefined> =>
  async dispatch => {
    // What is "Assembled" may only be a draft.
    const isPlaced = (order: PlacedOrder) =>
      order.orderId === orderId && order.status !== 'Assembled'
    for (const seconds of isAnswered ? [0] : pauses) {
      await forThisUser(waitSeconds(seconds))
      const { ok, responseData } = await dispatch(readPlacedOrders({ siteId }))
      if (!ok) return
      if (Array.isArray(responseData) && responseData.some(isPlaced)) return true
    }
    return false
  }
