/*
 * Asks for the address of a site's occupancy report and dispatches it with the id of that site.
 * Having no report is an answer too, and is stored as an empty address.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import type { AppAction } from '@/helpers/store/types'
import { mockResponse } from '../mockResponse'
import { OccupancyAnswer } from '../types/OccupancyAnswer'

const fetched = (siteId: string, url: string): AppAction => ({
  type: 'OCCUPANCY_URL_FETCHED',
  siteId,
  url,
})

export const getOccupancyUrl = createApiAction<{ siteId: string }, OccupancyAnswer>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/locations/occupancy'),
  answer: OccupancyAnswer,
  then: {
    200: ({ url }, dispatch, { siteId }) => dispatch(fetched(siteId, url)),
    // No content means that the site has no report. The empty string records this, whereas a site
    // without an entry hasn't been answered yet.
    204: (_, dispatch, { siteId }) => dispatch(fetched(siteId, '')),
    other: failWith('Error fetching occupancy'),
  },
  mock: mockResponse.getOccupancyUrl,
})
