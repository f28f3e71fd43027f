/*
 * Puts opening hours into words, for the card that lists them and for `getNextHours`, which picks
 * the next ones. Entries and the days within them are sorted by their place in `weekdays`, and the
 * names are then written in the language of the app.
 */
import { writeDate } from '@/helpers/dates/writeDate'
import { capitalize } from '@/helpers/languages/capitalize'
import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import { runtimeKey } from '@/helpers/languages/runtimeKey'
import type { Label } from '@/helpers/languages/types'
import type { OpeningHoursEntry } from '../types/Facility'

/**
 * The order counts: sorting and the date arithmetic both use the index, with Monday as 0. The
 * names have to match those in the `day` of an entry.
 */
export const weekdays = [
  'Monday',
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
  'Sunday',
]

/** As the language of the app writes it within a sentence. */
export const writeWeekday = (weekday: string, length: 'long' | 'short') => {
  // 2 January 2023 was a Monday. Wednesday has index 2, so it is written from 4 January.
  const someMonday = new Date(2023, 0, 2)
  someMonday.setDate(someMonday.getDate() + weekdays.indexOf(weekday))
  return writeDate(someMonday, getLanguageCode(), { weekday: length })
}

/**
 * Some languages, such as French, write weekdays with a small letter.
 */
const isWrittenSmall = (weekday: string) => /^\p{Lowercase}/u.test(writeWeekday(weekday, 'long'))

const byWeekday = (one: string, other: string) => weekdays.indexOf(one) - weekdays.indexOf(other)

/** What holds on every day comes first. */
const getFirstDay = ({ day }: OpeningHoursEntry) =>
  day.length ? Math.min(...day.map(name => weekdays.indexOf(name))) : -1

/** In words, in the order of the week. */
export const getOpeningHours = (entries: OpeningHoursEntry[], label: Label) => {
  // Sorts a copy, so the entry keeps its order: `Thursday, Tuesday` is shown as Tuesday, Thursday.
  const nameDays = (day: string[]) =>
    day.length
      ? [...day].sort(byWeekday).map((name, index) => {
          // The first name begins the line and keeps its capital.
          const isWithinLine = index > 0 && isWrittenSmall(name)
          return label(runtimeKey(name), isWithinLine ? { textTransform: 'lowercase' } : {})
        })
      : [label('everyday', capitalize)]

  // `sort` works in place, hence the copy. Entries with the same first day keep their given order.
  return [...entries]
    .sort((one, other) => getFirstDay(one) - getFirstDay(other))
    .map(({ day, openTime, closeTime, isOpenAllDay }) => ({
      day,
      days: nameDays(day).join(', '),
      times: openTime ? `${openTime}-${closeTime}` : isOpenAllDay ? label('open all day') : '',
    }))
}
