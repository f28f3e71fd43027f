/*
 * Puts the place and time of a pickup into one line of text, in the device's locale.
 */
import { formatDateTimeWithWeekday } from '@/helpers/dates/formatDateTimeWithWeekday'
import { getDeviceLocale } from '@/helpers/dates/getDeviceLocale'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import type { PickupInformation } from '../../types/OrderCart'
import { getPickupTime } from './getPickupTime'

/** Such as "Counter by the river, Tuesday, 5 January, 12:15". */
export const writePickup = (pickup: PickupInformation = {}) => {
  const time = getPickupTime(pickup)
  // A missing part drops out together with its comma; with neither, the text is empty.
  return [
    pickup.pickupSpotName,
    time && formatDateTimeWithWeekday(parseLocalDate(time, true), getDeviceLocale()),
  ]
    .filter(Boolean)
    .join(', ')
}
