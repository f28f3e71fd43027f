import type { StayItem, StaysAnswer } from './StayItem'

export type AccomodationAction =
  | { type: 'STAYS_SUCCESS'; stays: StaysAnswer['stays'] }
  | { type: 'STAY_DETAILS_SUCCESS'; stay: StayItem }
  /** Something was done, and what that has changed could not be read. */
  | { type: 'STAY_OUTDATED'; stayId: string }

declare module '@/helpers/store/types' {
  interface Actions {
    Accomodation: AccomodationAction
  }
}
