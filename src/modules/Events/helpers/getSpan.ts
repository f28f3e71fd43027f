import { getOccurrences, type Times } from './getOccurrences'

/** When an event begins on its first day, and when it ends on its last, as far as that is known. */
export const getSpan = (event: Times) => {
  const { startDate, endDate } = event
  const occurrences = getOccurrences(event)
  const last = occurrences.at(-1)
  const end = endDate && new Date(endDate)
  return {
    start: startDate && (occurrences[0]?.start ?? new Date(startDate)),
    // Of one that ends after midnight, the back end may write the day before.
    end: end && last && end <= last.start ? last.end : end,
  }
}
