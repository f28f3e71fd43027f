/*
 * Asks the back end whether one menu of a facility can still be ordered for a day, with all four
 * arguments in the query string. An answer whose `isOrderingPossible` is absent or not a boolean
 * counts as false, and checkMenu then takes the restaurant for closed. A request that fails is
 * different: checkMenu doesn't close because of it.
 */
import { boolean, fallback, object } from 'valibot'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'

interface OrderingDay {
  siteId: string
  menuId: number
  facilityId: string
  /** The day of the menu. */
  orderPickupDate: string
}

/** Whether a restaurant still takes orders for a day. */
export const checkCutOffDate = createApiAction<OrderingDay, { isOrderingPossible: boolean }>({
  argConfig: {
    siteId: { toQueryString: true },
    menuId: { toQueryString: true },
    facilityId: { toQueryString: true },
    orderPickupDate: { toQueryString: true },
  },
  preRequest: foodOrderingApi('GET', '/v1/menu/can-order'),
  answer: object({ isOrderingPossible: fallback(boolean(), false) }),
  then: { 200: () => {}, other: failWith('Error checking cut off date') },
  mock: mockResponse.checkCutOffDate,
})
