import { camp, campus, hospital } from '@/modules/Core/mockResponse/sites'
import { campFacilities } from '@/modules/Facilities/mockResponse/campFacilities'
import { campusFacilities } from '@/modules/Facilities/mockResponse/campusFacilities'
import { hospitalFacilities } from '@/modules/Facilities/mockResponse/hospitalFacilities'
import { reply } from '../Reply.ts'
import { route } from '../route.ts'

const facilities = new Map([
  [campus.id, campusFacilities],
  [hospital.id, hospitalFacilities],
  [camp.id, campFacilities],
])

export const routes = [
  route('GET /v2/facility/list', {
    token: true,
    query: { siteId: String },
    answer: ({ query }) => ({ facilities: facilities.get(query.siteId) ?? [] }),
  }),

  route('GET /v2/facility', {
    token: true,
    query: { id: String },
    answer: ({ query }) =>
      [...facilities.values()].flat().find(({ id }) => id === query.id) ?? reply(404),
  }),
]
