import { formatTime } from '@/helpers/dates/formatTime'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'

/** Writes when an order is fetched. */
export const writeTime = (pickupTime?: string | null) =>
  pickupTime ? formatTime(parseLocalDate(pickupTime, true)) : ''
