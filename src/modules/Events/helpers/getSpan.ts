import type { EventItem } from '../types/EventItem'
import { getOccurrences } from './getOccurrences'

/** When an event begins on its first day, and when it ends on its last, as far as that is known. */
export const getSpan = (event: EventItem) => {
  const { startDate, endDate } = event
  const occurrences = getOccurrences(event)
  return {
    start: startDate && (occurrences[0]?.start ?? new Date(startDate)),
    end: endDate && (occurrences.at(-1)?.end ?? new Date(endDate)),
  }
}
