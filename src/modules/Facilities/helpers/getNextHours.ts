import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { Label } from '@/helpers/languages/types'
import type { OpeningHoursEntry } from '../types/Facility'
import { getOpeningHours, weekdays } from './getOpeningHours'

/** The times of today, or else of the next day that has any. */
export const getNextHours = (entries: OpeningHoursEntry[], label: Label) => {
  const hours = getOpeningHours(entries, label)
  // The week of a `Date` begins on Sunday.
  const today = new Date().getDay() + 6
  const comingDays = weekdays.map((_, offset) => weekdays[(today + offset) % 7] ?? '')
  for (const [offset, weekday] of comingDays.entries()) {
    const times = hours
      .filter(({ day, times }) => times && (!day.length || day.includes(weekday)))
      .map(({ times }) => times)
      .join(', ')
    if (times) return offset ? `${label(runtimeKey(weekday))} ${times}` : times
  }
}
