/*
 * The actions of the events slice as one union, told apart by `type`, and their entry under
 * `Events` in the store's map of actions.
 */
import type { EventItem } from './EventItem'
import type { EventPreference } from './EventPreference'

export type EventsAction =
  | { type: 'LIST_FETCHING' }
  | { type: 'ONE_FETCHING' }
  | { type: 'LIST_SUCCESS'; siteId: string; list: EventItem[] }
  | { type: 'ONE_SUCCESS'; event: EventItem }
  | { type: 'INTEREST_PERSISTED'; eventId: string; isUserInterested: boolean }
  | { type: 'PREFERENCES_SUCCESS'; preferences: EventPreference[] }

declare module '@/helpers/store/types' {
  interface Actions {
    Events: EventsAction
  }
}
