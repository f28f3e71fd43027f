import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import { timeOptions } from './formatOptions'
import { toLocale } from './toLocale'

/** The time of day, in the language that the app speaks now. */
export const formatTime = (date: Date) =>
  date.toLocaleTimeString(toLocale(getLanguageCode()), timeOptions)
