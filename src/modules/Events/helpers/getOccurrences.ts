import { formatDay } from '@/helpers/dates/formatDay'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import type { EventItem } from '../types/EventItem'

export type Times = Pick<EventItem, 'startDate' | 'endDate' | 'eventDates'>

export interface Occurrence {
  /** Where the user is: "2027-02-10". Several if it goes on through the nights between them. */
  days: string[]
  start: Date
  end: Date
}

/** In milliseconds: nothing begins anew each evening that takes longer. */
const longestNight = 8 * 3_600_000

const addDays = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days)

/** That day, at the time of day that the clocks here show at a moment. */
const join = (day: Date, moment: Date) => {
  const joined = new Date(day)
  joined.setHours(moment.getHours(), moment.getMinutes(), moment.getSeconds())
  return joined
}

/** The back end's days are those in UTC where the first of them is that of the start. */
const countDaysToLocal = ({ startDate = '', eventDates: [first = ''] }: Times) => {
  if (!startDate.startsWith(first)) return 0
  const day = formatDay(new Date(startDate))
  return Number(day > first) - Number(day < first)
}

/** The back end's own time may not have followed the clocks that were put back since the start. */
const followClocks = (end: Date, start: Date, lastStart: Date) => {
  const lag = end.getTimezoneOffset() - start.getTimezoneOffset()
  const later = new Date(end.getTime() + lag * 60_000)
  return end <= lastStart && later > lastStart ? later : end
}

/**
 * When an event begins and ends on each of its days, as the clocks show it where the user is: at the
 * same times before and after they were changed.
 */
export const getOccurrences = (event: Times): Occurrence[] => {
  const daysToLocal = countDaysToLocal(event)
  const dates = event.eventDates.map(day => addDays(parseLocalDate(day), daysToLocal))
  const [first, last] = [dates[0], dates.at(-1)]
  if (!first || !last) return []

  const firstStart = new Date(event.startDate ?? first)
  const lastStart = join(last, firstStart)
  const lastEnd = new Date(event.endDate ?? addDays(last, 1))
  const hasGaps = addDays(first, dates.length - 1) < last
  // Each evening may end after midnight: the end of the last one is dated by the day when it begins.
  const startBefore = join(addDays(last, -1), firstStart)
  const isEvening = lastEnd.getTime() - startBefore.getTime() <= longestNight
  const isOverEarly = lastEnd >= firstStart && lastEnd >= last && lastEnd <= lastStart
  // On its last day it is over before it would begin: it goes on from the first one, also at night.
  if (!hasGaps && isOverEarly && !isEvening) {
    return [{ days: dates.map(formatDay), start: firstStart, end: lastEnd }]
  }
  const time = followClocks(lastEnd, firstStart, lastStart)
  return dates.map(date => {
    const start = join(date, firstStart)
    const end = join(date, time)
    return {
      days: [formatDay(date)],
      start,
      end: end > start ? end : join(addDays(date, 1), time),
    }
  })
}
