import { timeOptions, weekdayOptions } from './formatOptions'
import { toLocale } from './toLocale'

export const formatDateTimeWithWeekday = (
  date: Date,
  languageCode: string,
  options?: Intl.DateTimeFormatOptions,
) => date.toLocaleString(toLocale(languageCode), { ...weekdayOptions, ...timeOptions, ...options })
