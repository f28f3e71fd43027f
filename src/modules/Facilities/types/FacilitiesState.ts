/*
 * The facilities' part of the store, optional within `RootState`.
 */
import type { SiteItems } from '@/helpers/siteItems/SiteItems'
import type { Facility } from './Facility'

export type FacilitiesState = SiteItems<Facility>

declare module '@/helpers/store/types' {
  interface RootState {
    Facilities?: FacilitiesState
  }
}
