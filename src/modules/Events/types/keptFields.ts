/*
 * Pairs the stored events and subjects with the schemas that describe them; `newStars`, which is
 * short-lived, has none here.
 */
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { siteItemsOf } from '@/helpers/siteItems/siteItemsOf'
import { EventItem } from './EventItem'
import { PreferencesAnswer } from './EventPreference'
import type { EventsState } from './EventsState'

export const keptFields: KeptFields<EventsState> = {
  answers: { ...siteItemsOf(EventItem), preferences: PreferencesAnswer.entries.preferences },
}
