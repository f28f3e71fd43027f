/*
 * Turns an event into labelled rows for the details page. A row whose value is missing is built
 * all the same and removed by the filter at the end, so the order of the rows stays fixed
 * whichever of them are present.
 */
import { formatDateTime } from '@/helpers/dates/formatDateTime'
import { formatDateWithWeekday } from '@/helpers/dates/formatDateWithWeekday'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import { capitalize } from '@/helpers/languages/capitalize'
import type { Label, TextKey } from '@/helpers/languages/types'
import { getNextDay } from '../../helpers/getNextDay'
import { getSpan } from '../../helpers/getSpan'
import type { EventItem } from '../../types/EventItem'

/** Where and when, as rows of a list. */
export const getFacts = (
  event: EventItem,
  label: Label<TextKey<'Events'>>,
  languageCode: string,
) => {
  // Either end can be absent; the guards below then pass the empty value on to the filter instead
  // of formatting it.
  const { start, end } = getSpan(event)
  // A day string, not a Date. Parsing it as a local date matters: new Date('2027-03-27') means
  // midnight UTC, which is still the 26th west of Greenwich.
  const nextDay = getNextDay(event)
  return [
    { id: 'location', label: label('location', capitalize), value: event.location },
    {
      id: 'start',
      label: label('starts at', capitalize),
      value: start && formatDateTime(start, languageCode),
    },
    {
      id: 'end',
      label: label('ends at', capitalize),
      value: end && formatDateTime(end, languageCode),
    },
    {
      id: 'next',
      label: label('coming date', capitalize),
      value: nextDay && formatDateWithWeekday(parseLocalDate(nextDay), languageCode),
    },
  ].filter(({ value }) => value)
}
