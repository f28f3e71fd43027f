/*
 * Writes a day without its time, padded to two digits: "03.02.2023" in German.
 */
import { dayOptions } from './formatOptions'
import { writeDate } from './writeDate'

export const formatDate = (date: Date, languageCode: string) =>
  writeDate(date, languageCode, dayOptions)
