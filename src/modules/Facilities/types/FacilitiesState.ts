import type { Facility } from './Facility'

export interface FacilitiesState {
  /** All that are known, of any site, by their ids. */
  data: Record<string, Facility>
  /** The ids of each site's facilities, in the order of the last answer. */
  list: Record<string, string[]>
}

declare module '@/helpers/store/types' {
  interface RootState {
    Facilities?: FacilitiesState
  }
}
