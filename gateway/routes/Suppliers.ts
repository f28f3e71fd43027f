/*
 * Gives the supplier map of the campus, and an empty one for other sites. The icon paths get the
 * origin of the call in front, so they load from the host that was asked.
 */
import { campus } from '@/modules/Core/mockResponse/sites'
import { supplierMap } from '@/modules/Suppliers/mockResponse/supplierMap'
import { route } from '../route.ts'

const noMap = { latitude: 0, longitude: 0, suppliers: [] }

export const routes = [
  route('GET /v1/locations/suppliers', {
    api: 'food',
    token: true,
    query: { siteId: String },
    answer: ({ query, url }) => {
      if (query.siteId !== campus.id) return noMap
      const suppliers = supplierMap.suppliers.map(supplier => ({
        ...supplier,
        iconUrl: url.origin + supplier.iconUrl,
      }))
      return { ...supplierMap, suppliers }
    },
  }),
]
