/*
 * Holds the request for a site's suppliers, the reducer that stores the answers, and the
 * description of what is kept of them. Maps are stored by site id, so an answer can arrive late
 * without touching the map of another site.
 */
import { recordOf } from '@/helpers/answers/recordOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { mockResponse } from './mockResponse'
import { SupplierMap } from './types/SupplierMap'

interface SuppliersState {
  /** The map of each site, by the site's id. */
  siteSuppliers: Record<string, SupplierMap>
}

/**
 * Stored maps go through the same schema as fresh ones from the back end.
 */
export const keptFields: KeptFields<SuppliersState> = {
  answers: { siteSuppliers: recordOf(SupplierMap) },
}

interface SuppliersAction {
  type: 'SUPPLIERS_FETCHING_FINISHED'
  siteId: string
  suppliers: SupplierMap
}

export const getSuppliers = createApiAction<{ siteId: string }, SupplierMap>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/locations/suppliers'),
  answer: SupplierMap,
  then: {
    // The site's id comes from the arguments of the request, since the answer has none.
    200: (suppliers, dispatch, { siteId }) =>
      dispatch({ type: 'SUPPLIERS_FETCHING_FINISHED', siteId, suppliers }),
    other: failWith('Error fetching suppliers'),
  },
  mock: mockResponse.getSuppliers,
})

const initialState: SuppliersState = { siteSuppliers: {} }

export const suppliersReducer = (state = initialState, action: SuppliersAction): SuppliersState => {
  switch (action.type) {
    case 'SUPPLIERS_FETCHING_FINISHED': {
      const { siteId, suppliers } = action
      // Copies both levels: other sites keep their maps, and a new answer for the same site
      // replaces the old one.
      return { ...state, siteSuppliers: { ...state.siteSuppliers, [siteId]: suppliers } }
    }
    default:
      return state
  }
}

declare module '@/helpers/store/types' {
  interface Actions {
    Suppliers: SuppliersAction
  }

  // Optional, so selectors must allow for a store without it.
  interface RootState {
    Suppliers?: SuppliersState
  }
}
