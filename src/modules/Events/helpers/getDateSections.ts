import { formatDateWithWeekday } from '@/helpers/dates/formatDateWithWeekday'
import { formatDay } from '@/helpers/dates/formatDay'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import type { EventItem } from '../types/EventItem'

/** The days of the events, each with all that goes on then: those to come, then those that are over. */
export const getDateSections = (events: EventItem[], languageCode: string, chosenDay?: string) => {
  const days = new Set(chosenDay ? [chosenDay] : events.flatMap(({ eventDates }) => eventDates))
  const today = formatDay(new Date())
  const sorted = [...days].sort()
  const coming = sorted.filter(day => day >= today)
  const past = sorted.filter(day => day < today).reverse()
  return [...coming, ...past].map(day => ({
    title: formatDateWithWeekday(parseLocalDate(day), languageCode),
    filter: (items: EventItem[]) => items.filter(({ eventDates }) => eventDates.includes(day)),
  }))
}
