import type { Facility } from '@/modules/Facilities/types/Facility'
import type { SubCart } from '../types/ShopCart'
import { writePickupDate } from './writePickupDate'

/** Such as "Kiosk, Counter by the gate, Tue, 5 January, 12:15". */
export const writePickup = (
  { strDate, items: [{ menuItem }], pickup }: SubCart,
  facilities: Facility[] | null | undefined,
) => {
  const facility = facilities?.find(({ id }) => id === menuItem.facilityId)
  const time = pickup?.time && writePickupDate(`${strDate}T${pickup.time}`)
  return [facility?.title, pickup?.spot?.name, time].filter(Boolean).join(', ')
}
