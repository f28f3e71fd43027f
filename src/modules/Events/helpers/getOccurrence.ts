import type { EventItem } from '../types/EventItem'

type Times = Pick<EventItem, 'startDate' | 'endDate'>

const dayLength = 86_400_000

/** The back end writes the time of day behind the first day. */
const join = (day: string, moment = '') =>
  new Date([day, moment.split('T')[1] ?? '00:00:00Z'].join('T'))

/** When an event begins and ends on one of its days. What ends before it begins ends a day later. */
export const getOccurrence = ({ startDate, endDate }: Times, day: string) => {
  const start = join(day, startDate)
  const end = join(day, endDate)
  return { day, start, end: end < start ? new Date(end.getTime() + dayLength) : end }
}
