/*
 * Asks for the pickup spots that a menu offers with a delivery option. The checked list is left to
 * the caller, inside `pickupSpotsContent`; the store gets nothing on success.
 */
import { object } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'
import { PickupSpot } from '../types/PickupSpot'

/**
 * All three are needed: the spots are asked for by menu and delivery option, not for a site as a
 * whole.
 */
interface Delivery {
  menuId: number
  siteId: string
  deliveryOptionId: number
}

/** Where an order can be fetched or eaten. */
export const getPickupLocations = createApiAction<Delivery, { pickupSpotsContent: PickupSpot[] }>({
  argConfig: {
    menuId: { toQueryString: true },
    siteId: { toQueryString: true },
    deliveryOptionId: { toQueryString: true },
  },
  preRequest: foodOrderingApi('GET', '/v1/order/pickup-spots'),
  answer: object({ pickupSpotsContent: listOf(PickupSpot) }),
  then: { 200: () => {}, other: failWith('Error fetching pickup locations') },
  mock: mockResponse.getPickupLocations,
})
