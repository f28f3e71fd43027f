/*
 * The caller's options are spread last and win; without them, German gives "Fr., 03.02.2023,
 * 14:05".
 */
import { timeOptions, weekdayOptions } from './formatOptions'
import { writeDate } from './writeDate'

export const formatDateTimeWithWeekday = (
  date: Date,
  languageCode: string,
  options?: Intl.DateTimeFormatOptions,
) => writeDate(date, languageCode, { ...weekdayOptions, ...timeOptions, ...options })
