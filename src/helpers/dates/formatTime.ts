import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import { timeOptions } from './formatOptions'
import { writeDate } from './writeDate'

/** The time of day, in the language that the app speaks now. */
export const formatTime = (date: Date) => writeDate(date, getLanguageCode(), timeOptions)
