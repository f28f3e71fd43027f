import { timeOptions } from './formatOptions'
import { writeDate } from './writeDate'

/** The shortest date, and the time. */
export const formatDateTime = (date: Date, languageCode: string) =>
  writeDate(date, languageCode, {
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    ...timeOptions,
  })
