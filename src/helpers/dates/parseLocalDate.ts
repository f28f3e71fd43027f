const dateTime = /^(\d+)-(\d+)-(\d+)(?:T(\d+)(?::(\d+))?(?::(\d+))?)?/

/**
 * Reads a date as local midnight, or `withTime` as that time of day here: the back end sends times
 * of the site, whatever time zone it writes behind them.
 */
export const parseLocalDate = (date: Date | string, withTime = false) => {
  if (date instanceof Date) return new Date(date.getFullYear(), date.getMonth(), date.getDate())
  const match = dateTime.exec(date)
  if (!match) return new Date(date)
  const [year = 0, month = 0, day = 0, ...time] = match.slice(1).map(part => Number(part ?? 0))
  const [hours, minutes, seconds] = withTime ? time : []
  return new Date(year, month - 1, day, hours ?? 0, minutes ?? 0, seconds ?? 0)
}
