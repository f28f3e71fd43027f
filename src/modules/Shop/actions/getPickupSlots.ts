/*
 * Fetches the times at which a menu can be picked up at one spot on one day. Success dispatches
 * nothing here: callers use `responseData`, be it to offer times or to check a chosen one.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { PickupSlotsAnswer } from '../types/PickupAnswers'

interface PickupSlotsRequest {
  facilityId: string
  menuId: string
  /**
   * Empty when an order without a spot is checked.
   */
  pickupSpotId: string
  date: string
}

export const getPickupSlots = createApiAction<PickupSlotsRequest, PickupSlotsAnswer>({
  argConfig: {
    facilityId: { toQueryString: true },
    menuId: { toQueryString: true },
    pickupSpotId: { toQueryString: true },
    date: { toQueryString: true },
  },
  preRequest: mainApi('GET', '/v3/orders/timeslots'),
  answer: PickupSlotsAnswer,
  then: { 200: () => {}, other: failWith('Error fetching pickup slots.') },
  mock: mockResponse.getPickupSlots,
})
