import { formatDay } from '@/helpers/dates/formatDay'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import type { EventItem } from '../types/EventItem'

type Times = Pick<EventItem, 'startDate' | 'endDate' | 'eventDates'>

export interface Occurrence {
  /** The one on which it begins where the user is: "2027-02-10". */
  day: string
  start: Date
  end: Date
}

const hour = 3_600_000

const addDays = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days)

/** That day, at the time of day that the clocks here show at a moment. */
const join = (day: Date, moment = '') => {
  const joined = new Date(day)
  if (moment) {
    const time = new Date(moment)
    joined.setHours(time.getHours(), time.getMinutes(), time.getSeconds())
  }
  return joined
}

const getEnd = (day: Date, start: Date, endDate: string | undefined, hasOthers: boolean) => {
  const end = join(day, endDate)
  const isEarlierBy = start.getTime() - end.getTime()
  // The clocks were changed between its days, which the back end's own time has not followed.
  if (hasOthers && isEarlierBy >= 0 && isEarlierBy <= hour) return new Date(end.getTime() + hour)
  return isEarlierBy > 0 ? join(addDays(day, 1), endDate) : end
}

/** The back end's days are those in UTC where the first of them is that of the start. */
const countDaysToLocal = ({ startDate = '', eventDates: [first = ''] }: Times) => {
  if (!startDate.startsWith(first)) return 0
  const day = formatDay(new Date(startDate))
  return Number(day > first) - Number(day < first)
}

/**
 * When an event begins and ends on each of its days, as the clocks show it where the user is: at the
 * same times before and after they were changed.
 */
export const getOccurrences = (event: Times): Occurrence[] => {
  const { startDate, endDate, eventDates } = event
  const daysToLocal = countDaysToLocal(event)
  return eventDates.map(eventDate => {
    const date = addDays(parseLocalDate(eventDate), daysToLocal)
    const start = join(date, startDate)
    return { day: formatDay(date), start, end: getEnd(date, start, endDate, eventDates.length > 1) }
  })
}
