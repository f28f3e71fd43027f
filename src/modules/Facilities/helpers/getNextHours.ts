import { changeCase } from '@/helpers/languages/changeCase'
import type { Label } from '@/helpers/languages/types'
import type { OpeningHoursEntry } from '../types/Facility'
import { getOpeningHours, weekdays, writeWeekday } from './getOpeningHours'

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
    // The whole name would leave no room for the times.
    if (times)
      return offset ? `${changeCase(writeWeekday(weekday, 'short'), 'capitalize')} ${times}` : times
  }
}
