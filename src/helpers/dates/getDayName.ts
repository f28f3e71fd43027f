import { formatDateWithWeekday } from './formatDateWithWeekday'
import { formatDay } from './formatDay'
import { getDayAfter } from './getDayAfter'
import { parseLocalDate } from './parseLocalDate'

/** What people call a day: the two that have names by these, all others by their dates. */
export const getDayName = (
  day: string,
  { today, tomorrow }: { today: string; tomorrow: string },
  languageCode: string,
) => {
  if (day === formatDay(new Date())) return today
  if (day === formatDay(getDayAfter(1))) return tomorrow
  return formatDateWithWeekday(parseLocalDate(day), languageCode)
}
