/*
 * Stores the address of each site's report by site id; a new answer replaces only that site's
 * entry.
 */
import type { OccupancyAction } from '../types/OccupancyAction'
import type { OccupancyState } from '../types/OccupancyState'

const initialState: OccupancyState = { urls: {} }

export const occupancyReducer = (state = initialState, action: OccupancyAction): OccupancyState =>
  action.type === 'OCCUPANCY_URL_FETCHED'
    ? { urls: { ...state.urls, [action.siteId]: action.url } }
    : state
