import type { SiteItems } from '@/helpers/siteItems/SiteItems'
import type { EventItem } from './EventItem'
import type { EventPreference } from './EventPreference'

export interface EventsState extends SiteItems<EventItem> {
  preferences: EventPreference[]
}

declare module '@/helpers/store/types' {
  interface RootState {
    Events?: EventsState
  }
}
