import { object, string } from 'valibot'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'

/** Finds the site to which the code of a location belongs. */
export const getPreselectedSite = createApiAction<{ locationId: string }, { siteId: string }>({
  argConfig: { locationId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/locations/mapping/site'),
  answer: object({ siteId: string() }),
  then: { 200: () => {}, other: failWith('Error fetching site id') },
  mock: mockResponse.getSiteId,
})
