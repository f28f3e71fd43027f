import { weekdayOptions } from './formatOptions'
import { toLocale } from './toLocale'

export const formatDateWithWeekday = (
  date: Date,
  languageCode: string,
  options?: Intl.DateTimeFormatOptions,
) => date.toLocaleDateString(toLocale(languageCode), { ...weekdayOptions, ...options })
