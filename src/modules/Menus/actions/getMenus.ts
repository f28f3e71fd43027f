/*
 * Fetches what a facility offers on one day and hands the menus to the store. The facility fills
 * the route, the day goes into the query.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { OfferingAnswer } from '@/modules/Shop/types/FacilityMenu'
import { mockResponse } from '../mockResponse'

export const getMenus = createApiAction<{ facilityId: string; menuDate: string }, OfferingAnswer>({
  argConfig: { facilityId: { toRoute: true }, menuDate: { toQueryString: true } },
  preRequest: mainApi('GET', '/v3/facilities/:facilityId/menu'),
  answer: OfferingAnswer,
  then: {
    // Facility and day come from the request: they tell the menus of one day or place from those
    // of another.
    200: ({ menus }, dispatch, { facilityId, menuDate: date }) =>
      dispatch({ type: 'FETCH_PRODUCTS_SUCCESS', facilityId, date, menus }),
    other: failWith('Error fetching products'),
  },
  mock: mockResponse.getMenus,
})
