import { type InferOutput, number, object } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'

interface Delivery {
  menuId: number
  siteId: string
  deliveryOptionId: number
}

const FirstTimeSlot = object({
  pickupSpotId: maybe(number()),
  timeSlotId: maybe(number()),
  time: text,
})
type FirstTimeSlot = InferOutput<typeof FirstTimeSlot>

const toText = (id?: number) => (id ? String(id) : undefined)

/** Who takes a thing off the shelf chooses no time: the next free one is taken, if there is any. */
export const getFirstAvailableTimeSlot = createApiAction<Delivery, FirstTimeSlot>({
  argConfig: {
    menuId: { toQueryString: true },
    siteId: { toQueryString: true },
    deliveryOptionId: { toQueryString: true },
  },
  preRequest: foodOrderingApi('GET', '/v1/order/first-time-slot'),
  answer: FirstTimeSlot,
  then: {
    200: ({ pickupSpotId, timeSlotId, time }, dispatch) => {
      const pickupInformation = {
        pickupSpotId: toText(pickupSpotId),
        pickupTimeSlotId: toText(timeSlotId),
        pickupTime: time,
      }
      dispatch({ type: 'SET_PICKUP_INFORMATION', pickupInformation })
      dispatch({ type: 'SET_ORDERING_AVAILABILITY', orderingEnabled: Boolean(timeSlotId) })
    },
    204: (_, dispatch) => dispatch({ type: 'SET_ORDERING_AVAILABILITY', orderingEnabled: false }),
    other: failWith('Error fetching first time slot'),
  },
  mock: mockResponse.getFirstAvailableTimeSlot,
})
