import { formatDateTimeWithWeekday } from '@/helpers/dates/formatDateTimeWithWeekday'
import { getDeviceLocale } from '@/helpers/dates/getDeviceLocale'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'

/** As the device writes dates; empty where the back end names none that can be read. */
export const writePickupDate = (text: string, weekday: 'short' | 'long' = 'short') => {
  const date = parseLocalDate(text, true)
  return Number(date) ? formatDateTimeWithWeekday(date, getDeviceLocale(), { weekday }) : ''
}
