/*
 * The caller's options are spread last: a short month turns "02/03/2023" into "Feb 03, 2023".
 */
import { weekdayOptions } from './formatOptions'
import { writeDate } from './writeDate'

export const formatDateWithWeekday = (
  date: Date,
  languageCode: string,
  options?: Intl.DateTimeFormatOptions,
) => writeDate(date, languageCode, { ...weekdayOptions, ...options })
