/*
 * Describes the module's part of the store and adds it to the root state as an optional one.
 */
import type { StayItem } from './StayItem'

export interface AccomodationState {
  list: StayItem[]
}

declare module '@/helpers/store/types' {
  interface RootState {
    Accomodation?: AccomodationState
  }
}
