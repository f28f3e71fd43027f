import { formatDay } from '@/helpers/dates/formatDay'
import { getOccurrences, type Times } from './getOccurrences'

/** The day on which an event goes on now, or else the next; nothing when it is over. */
export const getNextDay = (event: Times) => {
  const days = getOccurrences(event).find(({ end }) => end.getTime() > Date.now())?.days
  const today = formatDay(new Date())
  // After midnight, what has begun the evening before still belongs to that day.
  return days?.find(day => day >= today) ?? days?.at(-1)
}
