import { formatDay } from '@/helpers/dates/formatDay'
import type { EventItem } from '../types/EventItem'
import { getEndAfter } from './getEndAfter'

type Times = Pick<EventItem, 'startDate' | 'endDate' | 'eventDates'>

export interface Occurrence {
  /** The one on which it begins where the user is: "2027-02-10". */
  day: string
  start: Date
  end: Date
}

/** The back end writes the time of day, in UTC, behind the first day. */
const join = (day: string, moment = '') =>
  new Date([day, moment.split('T')[1] ?? '00:00:00Z'].join('T'))

const getDayOfUtc = (date: Date) => date.toISOString().slice(0, 10)

/** The same time of day, so that it is that day where the user is. */
const moveTo = (day: string, time: Date) => {
  const moved = new Date(time)
  if (formatDay(time) < day) moved.setUTCDate(time.getUTCDate() + 1)
  if (formatDay(time) > day) moved.setUTCDate(time.getUTCDate() - 1)
  return moved
}

/**
 * When an event begins and ends on each of its days. They are days in UTC where the first of them is
 * that of the start, and otherwise what people at the site call them.
 */
export const getOccurrences = ({ startDate, endDate, eventDates }: Times): Occurrence[] => {
  const [first = ''] = eventDates
  const isUtc = startDate?.startsWith(first)
  return eventDates.map(day => {
    const time = join(day, startDate)
    const start = isUtc ? time : moveTo(day, time)
    const end = getEndAfter(start, join(getDayOfUtc(start), endDate))
    return { day: formatDay(start), start, end }
  })
}
