/*
 * Asks for the time slots of one pickup spot on a day. As with the spots themselves, a success
 * changes nothing in the store, and the caller takes the slots from `timeSlotsContent`.
 */
import { object } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'
import { PickupTimeSlot } from '../types/PickupTimeSlot'

interface Pickup {
  menuId: number
  /**
   * Text here, unlike the numeric menu id.
   */
  pickupSpotId: string
  siteId: string
  /** Empty for today. */
  timeSlotDate: string
  /**
   * May be left out, unlike in the request for pickup spots, where it is required.
   */
  deliveryOptionId?: number
}

/** When an order can be fetched at a place. */
export const getPickupTimeSlots = createApiAction<Pickup, { timeSlotsContent: PickupTimeSlot[] }>({
  argConfig: {
    menuId: { toQueryString: true },
    pickupSpotId: { toQueryString: true },
    siteId: { toQueryString: true },
    timeSlotDate: { toQueryString: true },
    deliveryOptionId: { toQueryString: true },
  },
  preRequest: foodOrderingApi('GET', '/v1/order/time-slots'),
  answer: object({ timeSlotsContent: listOf(PickupTimeSlot) }),
  then: { 200: () => {}, other: failWith('Error fetching pickup time slots') },
  mock: mockResponse.getPickupTimeSlots,
})
