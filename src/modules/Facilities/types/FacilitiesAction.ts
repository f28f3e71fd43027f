/*
 * The two actions that bring facilities into the store, also registered with its types.
 */
import type { Facility } from './Facility'

export type FacilitiesAction =
  | { type: 'FACILITIES_SUCCESS_ALL'; siteId: string; facilities: Facility[] }
  | { type: 'FACILITIES_SUCCESS_ONE'; item: Facility }

declare module '@/helpers/store/types' {
  interface Actions {
    Facilities: FacilitiesAction
  }
}
