import { formatDateWithWeekday } from '@/helpers/dates/formatDateWithWeekday'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import type { ListedEvent } from '../types/ListedEvent'

interface Options {
  events: ListedEvent[]
  today: string
  /** The only one that is shown. */
  chosenDay?: string
  languageCode: string
}

/** The days of the events, each with all that goes on then: those to come, then those that are over. */
export const getDateSections = ({ events, today, chosenDay, languageCode }: Options) => {
  const days = new Set(chosenDay ? [chosenDay] : events.flatMap(({ days }) => days))
  const sorted = [...days].sort()
  const coming = sorted.filter(day => day >= today)
  const past = sorted.filter(day => day < today).reverse()
  return [...coming, ...past].map(day => ({
    title: formatDateWithWeekday(parseLocalDate(day), languageCode),
    filter: (items: ListedEvent[]) => items.filter(({ days }) => days.includes(day)),
  }))
}
