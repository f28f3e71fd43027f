import { capitalize } from '@/helpers/languages/capitalize'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { Label } from '@/helpers/languages/types'
import type { OpeningHoursEntry } from '../types/Facility'

export const weekdays = [
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
  'Sunday',
]

const byWeekday = (one: string, other: string) => weekdays.indexOf(one) - weekdays.indexOf(other)

/** What holds on every day comes first. */
const getFirstDay = ({ day }: OpeningHoursEntry) =>
  day.length ? Math.min(...day.map(name => weekdays.indexOf(name))) : -1

/** In words, in the order of the week. */
export const getOpeningHours = (entries: OpeningHoursEntry[], label: Label) => {
  const nameDays = (day: string[]) =>
    day.length
      ? [...day].sort(byWeekday).map(name => label(runtimeKey(name)))
      : [label('everyday', capitalize)]

  return [...entries]
    .sort((one, other) => getFirstDay(one) - getFirstDay(other))
    .map(({ day, openTime, closeTime, isOpenAllDay }) => ({
      day,
      days: nameDays(day).join(', '),
      times: openTime ? `${openTime}-${closeTime}` : isOpenAllDay ? label('open all day') : '',
    }))
}
