import { formatDateTime } from '@/helpers/dates/formatDateTime'
import { formatDateWithWeekday } from '@/helpers/dates/formatDateWithWeekday'
import type { Label, TextKey } from '@/helpers/languages/types'
import { getNextOccurrence } from '../../helpers/getNextOccurrence'
import { getOccurrence } from '../../helpers/getOccurrence'
import type { EventItem } from '../../types/EventItem'

const capitalize = { textTransform: 'capitalize' } as const

/** Its last day may end after midnight. */
const getEnd = (event: EventItem) => {
  const { startDate = '', endDate = '' } = event
  const end = new Date(endDate)
  return end < new Date(startDate) ? getOccurrence(event, endDate.slice(0, 10)).end : end
}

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
      value: endDate && formatDateTime(getEnd(event), languageCode),
    },
    {
      id: 'next',
      label: label('coming date', capitalize),
      value: next && formatDateWithWeekday(next.start, languageCode),
    },
  ].filter(({ value }) => value)
}
