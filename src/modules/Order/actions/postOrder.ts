import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { setTable } from '../api/setTable'
import { persistLocally } from '../config'
import { mockResponse } from '../mockResponse'
import { cleanCart } from './cartActions'

interface Submission {
  PaymentOnPickup: boolean
  OrderId: number
  FacilityId: string
}

/** Orders what was drafted. What is told of it afterwards is taken from the cart before that goes. */
export const postOrder = createApiAction<Submission>({
  argConfig: {
    PaymentOnPickup: { toBody: true },
    OrderId: { toBody: true },
    FacilityId: { toBody: true },
  },
  preRequest: foodOrderingApi('POST', '/v1/order/submit'),
  lockAction: { type: 'ORDER_REQUEST_STARTED' },
  releaseAction: { type: 'ORDER_REQUEST_FINISHED', payForOrderError: true },
  then: {
    200: (_, dispatch) => {
      dispatch({ type: 'ORDER_REQUEST_FINISHED', payForOrderError: false, persistLocally })
      dispatch(cleanCart())
      dispatch(setTable())
    },
    other: failWith('Error submitting order'),
  },
  mock: mockResponse.postOrder,
})
