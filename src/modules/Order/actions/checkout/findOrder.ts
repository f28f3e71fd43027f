import { listOf } from '@/helpers/answers/listOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { findOutcome } from '@/helpers/orders/findOutcome'
import { OrderOutcome } from '@/helpers/orders/OrderOutcome'
import type { AsyncAction } from '@/helpers/store/types'
import { getOrderOutcome } from '../../helpers/getOrderOutcome'
import { mockResponse } from '../../mockResponse'
import { PaymentStage } from '../../types/PaymentStage'
import { PlacedOrder } from '../../types/PlacedOrder'

/** Not the call of the history's page: an answer that was asked for earlier would not count. */
const readPlacedOrders = createApiAction<{ siteId: string }, PlacedOrder[]>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/order/history'),
  answer: listOf(PlacedOrder),
  then: { 200: () => {}, other: failWith('Error looking for an order') },
  mock: mockResponse.getOrderHistory,
})

interface Search {
  orderId: number
  /** Where it is to be paid online. */
  payment?: PaymentStage
  attempts?: number
}

const { DRAFT, PAYMENT_AWAITED } = OrderOutcome

/** Finds out what has become of the cart's order; nothing when the back end can't be asked. */
export const findOrder =
  ({ orderId, payment, attempts }: Search): AsyncAction<OrderOutcome | undefined> =>
  async (dispatch, getState) => {
    const siteId = getState().Order?.cart?.siteId ?? ''
    const isPaidOnline = payment !== undefined
    return findOutcome({
      ask: async () => {
        const { ok, responseData: orders } = await dispatch(readPlacedOrders({ siteId }))
        const order = ok && orders?.find(other => other.orderId === orderId)
        return ok && orders ? getOrderOutcome(order || undefined, isPaidOnline) : undefined
      },
      isFinal: outcome => {
        if (outcome === PAYMENT_AWAITED) return !isPaidOnline
        // Whoever has not paid yet may take their time.
        return outcome !== DRAFT || (isPaidOnline && payment !== PaymentStage.DONE)
      },
      attempts,
    })
  }
