import { object, string } from 'valibot'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'

/** Finds the restaurant to which the code of an outlet belongs. */
export const getPreselectedFacility = createApiAction<
  { siteId: string; outletId: string },
  { facilityId: string }
>({
  argConfig: { siteId: { toQueryString: true }, outletId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/locations/mapping/facility'),
  answer: object({ facilityId: string() }),
  then: { 200: () => {}, other: failWith('Error fetching facility id') },
  mock: mockResponse.getFacilityId,
})
