import { store } from '@/helpers/store/store'
import type { SubCart } from '../types/ShopCart'
import { getPickupSlots } from './getPickupSlots'

/** Whether an order can still be had at its time. Where nobody can say, the order itself will tell. */
export const checkTime = async ({ menuId, strDate: date, items, pickup }: SubCart) => {
  const { facilityId } = items[0].menuItem
  const pickupSpotId = pickup?.spot?.id ?? ''
  const { ok, responseData } = await store.dispatch(
    getPickupSlots({ facilityId, menuId, pickupSpotId, date }),
  )
  return (
    !ok ||
    !responseData ||
    responseData.timeSlots.some(({ time }) => time.endsWith(`T${pickup?.time}`))
  )
}
