/*
 * Lists those facilities of a site that isFoodFacility accepts; a site without an entry gets an
 * empty list.
 */
import { isFoodFacility } from '@/modules/Menus/mockResponse/isFoodFacility'
import { route } from '../route.ts'
import { siteFacilities } from '../siteFacilities.ts'

export const routes = [
  route('GET /v1/menu/facility/list', {
    token: true,
    query: { siteId: String },
    answer: ({ query }) => ({
      facilities: siteFacilities.get(query.siteId)?.filter(isFoodFacility) ?? [],
    }),
  }),
]
