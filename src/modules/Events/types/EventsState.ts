import type { SiteItems } from '@/helpers/siteItems/SiteItems'
import type { EventItem } from './EventItem'
import type { EventPreference } from './EventPreference'

export interface EventsState extends SiteItems<EventItem> {
  preferences: EventPreference[]
  /** By the event's id: what has changed since events were last asked for, and their answer may not know. */
  newStars: Record<string, boolean>
}

declare module '@/helpers/store/types' {
  interface RootState {
    Events?: EventsState
  }
}
