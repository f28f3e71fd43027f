/*
 * Asks for the next free time slot of a delivery option and writes the finding into the store,
 * where `prepareOrder` reads it from the cart. Both 200 and 204 are regular answers: the first may
 * bring a slot, the second says that there is none.
 */
import { type InferOutput, number, object } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'
import { moment } from '@/helpers/answers/moment'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'

interface Delivery {
  menuId: number
  siteId: string
  deliveryOptionId: number
  /** That of the cart: the answer is for no other one. */
  trackingId: string
}

/**
 * One name for both the schema, which checks the answer at run time, and the type derived from it,
 * so the two can't drift apart.
 */
const FirstTimeSlot = object({
  pickupSpotId: maybe(number()),
  timeSlotId: maybe(number()),
  time: moment,
})
type FirstTimeSlot = InferOutput<typeof FirstTimeSlot>

/**
 * The back end gives numbers where the cart has text: 7 becomes '7'. A missing id, and 0 too,
 * becomes undefined.
 */
const toText = (id?: number) => (id ? String(id) : undefined)

/** Who takes a thing off the shelf chooses no time: the next free one is taken, if there is any. */
export const getFirstAvailableTimeSlot = createApiAction<Delivery, FirstTimeSlot>({
  argConfig: {
    menuId: { toQueryString: true },
    siteId: { toQueryString: true },
    deliveryOptionId: { toQueryString: true },
    trackingId: {},
  },
  preRequest: foodOrderingApi('GET', '/v1/order/first-time-slot'),
  answer: FirstTimeSlot,
  then: {
    // A 200 alone doesn't open ordering: without a slot id it is disabled, as with 204. The
    // tracking id of the request says which cart is meant.
    200: ({ pickupSpotId, timeSlotId, time }, dispatch, { trackingId }) =>
      dispatch({
        type: 'SET_ORDERING_AVAILABILITY',
        trackingId,
        orderingEnabled: Boolean(timeSlotId),
        pickupInformation: {
          pickupSpotId: toText(pickupSpotId),
          pickupTimeSlotId: toText(timeSlotId),
          pickupTime: time,
        },
      }),
    // No content means no free slot, so there is no pickup information to pass on.
    204: (_, dispatch, { trackingId }) =>
      dispatch({ type: 'SET_ORDERING_AVAILABILITY', trackingId, orderingEnabled: false }),
    other: failWith('Error fetching first time slot'),
  },
  mock: mockResponse.getFirstAvailableTimeSlot,
})
