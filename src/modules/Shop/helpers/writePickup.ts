/*
 * Describes a pickup in one line, leaving out each part that is not known. The first item stands
 * for the whole sub-cart, so there has to be one.
 */
import type { Facility } from '@/modules/Facilities/types/Facility'
import type { SubCart } from '../types/ShopCart'
import { writePickupDate } from './writePickupDate'

/** Such as "Kiosk, Counter by the gate, Tue, 5 January, 12:15". */
export const writePickup = (
  { strDate, items: [{ menuItem }], pickup }: SubCart,
  facilities?: Facility[] | null,
  pickupDate = pickup?.time && `${strDate}T${pickup.time}`,
) => {
  const facility = facilities?.find(({ id }) => id === menuItem.facilityId)
  const time = pickupDate && writePickupDate(pickupDate)
  return [facility?.title, pickup?.spot?.name, time].filter(Boolean).join(', ')
}
