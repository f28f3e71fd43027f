/*
 * Keeps fetched facilities in the store, as a list for a site or one at a time.
 */
import { putSiteItem } from '@/helpers/siteItems/putSiteItem'
import { putSiteItems } from '@/helpers/siteItems/putSiteItems'
import type { FacilitiesAction } from '../types/FacilitiesAction'
import type { FacilitiesState } from '../types/FacilitiesState'

const initialState: FacilitiesState = { data: {}, list: {} }

export const facilitiesReducer = (
  state = initialState,
  action: FacilitiesAction,
): FacilitiesState => {
  switch (action.type) {
    case 'FACILITIES_SUCCESS_ALL':
      return putSiteItems(state, action.siteId, action.facilities)
    case 'FACILITIES_SUCCESS_ONE':
      // The result for one item is laid over the old state, so fields that it does not contain are
      // kept.
      return { ...state, ...putSiteItem(state, action.item) }
    default:
      return state
  }
}
