/*
 * Lists the facilities of a site, with an empty list for an unknown one, and finds a single
 * facility by id across the lists of all sites.
 */
import { reply } from '../Reply.ts'
import { route } from '../route.ts'
import { siteFacilities } from '../siteFacilities.ts'

export const routes = [
  route('GET /v2/facility/list', {
    token: true,
    query: { siteId: String },
    answer: ({ query }) => ({ facilities: siteFacilities.get(query.siteId) ?? [] }),
  }),

  route('GET /v2/facility', {
    token: true,
    query: { id: String },
    answer: ({ query }) =>
      [...siteFacilities.values()].flat().find(({ id }) => id === query.id) ?? reply(404),
  }),
]
