import { timeOptions, weekdayOptions } from './formatOptions'
import { toLocale } from './toLocale'

export const formatDateTimeWithWeekday = (date: Date, languageCode: string) =>
  date.toLocaleString(toLocale(languageCode), { ...weekdayOptions, ...timeOptions })
