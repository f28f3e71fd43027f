import { timeOptions } from './formatOptions'
import { toLocale } from './toLocale'

/** Asked for a date, the platform adds the day in its plainest form to the time. */
export const formatDateTime = (date: Date, languageCode: string) =>
  date.toLocaleDateString(toLocale(languageCode), timeOptions)
