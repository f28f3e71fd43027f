/*
 * Posts the table for an order, with the site in the query string and the rest in the body. The
 * store hears of it only on status 204; any other status, even 200, ends in the error handler.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'

interface CheckIn {
  SiteId: string
  OrderId: number
  DineInDeliveryOptionId: number
  Table: string
}

/** Tells where to bring an order. Only the status 204 means that somebody will come. */
export const checkInAtTable = createApiAction<CheckIn>({
  argConfig: {
    SiteId: { toQueryString: true },
    OrderId: { toBody: true },
    DineInDeliveryOptionId: { toBody: true },
    Table: { toBody: true },
  },
  preRequest: foodOrderingApi('POST', '/v1/order/check-in'),
  then: {
    // A 204 has no body, so the order and table come from the request's own arguments.
    204: (_, dispatch, { OrderId, Table }) =>
      dispatch({
        type: 'CHECK_IN_AT_TABLE_FINISHED',
        orderId: OrderId,
        tableNumber: Table,
      }),
    other: failWith('Error checking in'),
  },
  mock: mockResponse.checkInAtTable,
})
