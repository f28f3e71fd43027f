/*
 * Gives the address of the occupancy page, on the origin of the request, or 204 for a site without
 * occupancy.
 */
import { hasOccupancy } from '../occupancyPage.ts'
import { reply } from '../Reply.ts'
import { route } from '../route.ts'

export const routes = [
  route('GET /v1/locations/occupancy', {
    api: 'food',
    token: true,
    query: { siteId: String },
    answer: ({ query: { siteId }, url }) =>
      hasOccupancy(siteId) ? { url: `${url.origin}/pages/occupancy?site=${siteId}` } : reply(204),
  }),
]
