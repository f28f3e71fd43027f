import { createOffering } from '@/modules/Shop/mockResponse/createOffering'
import { route } from '../route.ts'

export const routes = [
  route('GET /v3/facilities/:facilityId/menu', {
    token: true,
    query: { menuDate: String },
    answer: ({ path, query, url }) =>
      createOffering(path.facilityId, query.menuDate, name => `${url.origin}/pictures/${name}.svg`),
  }),
]
