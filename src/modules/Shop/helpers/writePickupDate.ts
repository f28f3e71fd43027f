import { formatDateTimeWithWeekday } from '@/helpers/dates/formatDateTimeWithWeekday'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'

/** As the device writes dates; empty where the back end names none. */
export const writePickupDate = (date: string, weekday: 'short' | 'long' = 'short') =>
  date && formatDateTimeWithWeekday(parseLocalDate(date, true), navigator.language, { weekday })
