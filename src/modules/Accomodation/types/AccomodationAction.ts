import type { StayItem, StaysAnswer } from './StayItem'

export type AccomodationAction =
  | { type: 'STAYS_SUCCESS'; stays: StaysAnswer['stays'] }
  | { type: 'STAY_DETAILS_SUCCESS'; stay: StayItem }

declare module '@/helpers/store/types' {
  interface Actions {
    Accomodation: AccomodationAction
  }
}
