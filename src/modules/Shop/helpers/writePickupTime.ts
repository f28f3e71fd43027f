/*
 * Writes a pickup's time of day from its separate date and time.
 */
import { formatTime } from '@/helpers/dates/formatTime'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'

export const writePickupTime = (strDate: string, time = '') =>
  formatTime(parseLocalDate(`${strDate}T${time}`, true))
