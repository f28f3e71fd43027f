/*
 * Keeps the map of one site at a time. A request names the site, and its answer is stored only
 * while that site is still the current one.
 */
import type { SuppliersAction } from '../types/SuppliersAction'
import type { SuppliersState } from '../types/SuppliersState'

export const suppliersReducer = (
  state: SuppliersState = {},
  action: SuppliersAction,
): SuppliersState => {
  switch (action.type) {
    case 'FETCHING_SUPPLIERS_STARTED':
      // Asking again for the same site keeps its map on view; another site drops the old map at
      // once.
      return action.siteId === state.siteId ? state : { siteId: action.siteId }
    case 'SUPPLIERS_FETCHING_FINISHED': {
      const { siteId, siteSuppliers } = action
      // The user may have gone to another site in the meantime.
      return siteId === state.siteId ? { siteId, siteSuppliers } : state
    }
    default:
      return state
  }
}
