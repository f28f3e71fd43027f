const dateTime = /^(\d+)-(\d+)-(\d+)(?:T(\d+)(?::(\d+))?(?::(\d+))?)?/

/**
 * Reads a day as local midnight, or with its time as that time here. The back end means the clocks
 * of the site, whatever zone it writes after the time.
 */
export const parseLocalDate = (date: Date | string, withTime = false) => {
  if (date instanceof Date) return new Date(date.getFullYear(), date.getMonth(), date.getDate())
  const match = dateTime.exec(date)
  if (!match) return new Date(date)
  const [year = 0, month = 0, day = 0, ...time] = match.slice(1).map(part => Number(part ?? 0))
  const [hours, minutes, seconds] = withTime ? time : []
  return new Date(year, month - 1, day, hours ?? 0, minutes ?? 0, seconds ?? 0)
}
