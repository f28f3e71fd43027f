import { formatDateTime } from '@/helpers/dates/formatDateTime'
import { formatDateWithWeekday } from '@/helpers/dates/formatDateWithWeekday'
import { capitalize } from '@/helpers/languages/capitalize'
import type { Label, TextKey } from '@/helpers/languages/types'
import { getEndAfter } from '../../helpers/getEndAfter'
import { getNextOccurrence } from '../../helpers/getNextOccurrence'
import type { EventItem } from '../../types/EventItem'

/** Where and when, as rows of a list. */
export const getFacts = (
  event: EventItem,
  label: Label<TextKey<'Events'>>,
  languageCode: string,
) => {
  const { location, startDate, endDate } = event
  const next = getNextOccurrence(event)
  return [
    { id: 'location', label: label('location', capitalize), value: location },
    {
      id: 'start',
      label: label('starts at', capitalize),
      value: startDate && formatDateTime(new Date(startDate), languageCode),
    },
    {
      id: 'end',
      label: label('ends at', capitalize),
      value:
        endDate &&
        formatDateTime(getEndAfter(new Date(startDate ?? ''), new Date(endDate)), languageCode),
    },
    {
      id: 'next',
      label: label('coming date', capitalize),
      value: next && formatDateWithWeekday(next.start, languageCode),
    },
  ].filter(({ value }) => value)
}
