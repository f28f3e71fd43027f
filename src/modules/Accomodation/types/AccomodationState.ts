import type { Locks } from '@/helpers/store/types'
import type { StayItem } from './StayItem'

export interface AccomodationState {
  list: StayItem[]
  locks: {
    /** By the address. */
    postCustomAction: Locks
  }
}

declare module '@/helpers/store/types' {
  interface RootState {
    Accomodation?: AccomodationState
  }
}
