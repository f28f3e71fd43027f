/*
 * Asks the back end for the suppliers of one site and turns a 200 into an action for the reducer.
 * The site's id travels with the action, because the answer itself does not name its site.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'
import { SupplierMap } from '../types/SupplierMap'

export const getSuppliers = createApiAction<{ siteId: string }, SupplierMap>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/locations/suppliers'),
  // Puts the site's id into the state. The reducer drops an answer for a site that is not there.
  lockAction: ({ siteId }) => ({ type: 'FETCHING_SUPPLIERS_STARTED', siteId }),
  answer: SupplierMap,
  then: {
    200: (siteSuppliers, dispatch, { siteId }) =>
      dispatch({ type: 'SUPPLIERS_FETCHING_FINISHED', siteId, siteSuppliers }),
    other: failWith('Error fetching suppliers'),
  },
  mock: mockResponse.getSuppliers,
})
