import type { EventItem } from './EventItem'

/** An event with the days on which it begins where the user is. */
export interface ListedEvent extends EventItem {
  days: string[]
}
