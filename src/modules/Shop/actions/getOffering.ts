/*
 * Fetches the menus of a facility for one day and puts them into the store. `checkMenu` awaits
 * this before it compares an order with what is on offer.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { OfferingAnswer } from '../types/FacilityMenu'

interface OfferingRequest {
  facilityId: string
  menuDate: string
}

export const getOffering = createApiAction<OfferingRequest, OfferingAnswer>({
  argConfig: { facilityId: { toRoute: true }, menuDate: { toQueryString: true } },
  preRequest: mainApi('GET', '/v3/facilities/:facilityId/menu'),
  answer: OfferingAnswer,
  then: {
    // Facility and day come from the request, so the action tells which menus these are.
    200: ({ menus }, dispatch, { facilityId, menuDate }) =>
      dispatch({ type: 'PRODUCTS_SUCCESS_ALL', facilityId, menuDate, menus }),
    other: failWith('Error fetching products'),
  },
  mock: mockResponse.getOffering,
})
