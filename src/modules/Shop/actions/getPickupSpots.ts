/*
 * Fetches the places where orders of a facility can be picked up. `getPickupOptions` calls it
 * first, as it needs the ids to ask for slots, and takes the spots from the result, so success
 * dispatches nothing here.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { PickupSpotsAnswer } from '../types/PickupAnswers'

interface PickupSpotsRequest {
  facilityId: string
  pickupSpotReferenceId: string
}

export const getPickupSpots = createApiAction<PickupSpotsRequest, PickupSpotsAnswer>({
  argConfig: {
    facilityId: { toQueryString: true },
    pickupSpotReferenceId: { toQueryString: true },
  },
  preRequest: mainApi('GET', '/v3/orders/pickupspots'),
  answer: PickupSpotsAnswer,
  then: { 200: () => {}, other: failWith('Error fetching pickup spots.') },
  mock: mockResponse.getPickupSpots,
})
