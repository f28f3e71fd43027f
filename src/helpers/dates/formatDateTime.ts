import { timeOptions } from './formatOptions'
import { toLocale } from './toLocale'

/** The options name only the time: `toLocaleDateString` puts the shortest date before it. */
export const formatDateTime = (date: Date, languageCode: string) =>
  date.toLocaleDateString(toLocale(languageCode), timeOptions)
