/*
 * Sends the order that was drafted before, naming it by its id only: neither dishes nor price go
 * along. `submitOrder` reads the status of the result and looks the order up where it is not 200.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'

/**
 * The capital letters are those of the request body.
 */
interface Submission {
  PaymentOnPickup: boolean
  OrderId: number
  FacilityId: string
}

/** Orders what was drafted. Only the status 200 means that the order is accepted. */
export const postOrder = createApiAction<Submission>({
  argConfig: {
    PaymentOnPickup: { toBody: true },
    OrderId: { toBody: true },
    FacilityId: { toBody: true },
  },
  preRequest: foodOrderingApi('POST', '/v1/order/submit'),
  then: { 200: () => {}, other: failWith('Error submitting order') },
  mock: mockResponse.postOrder,
})
