import { store } from '@/helpers/store/store'
import { findTrouble } from '../helpers/findTrouble'
import { findUnchanged } from '../helpers/findUnchanged'
import type { SubCart } from '../types/ShopCart'
import { ShopNotice } from '../types/ShopNotice'
import { getOffering } from './getOffering'
import { getPickupSlots } from './getPickupSlots'

/** Asks anew what there is, and whether all that was shown can still be had. */
export const checkMenu = async (shown: SubCart) => {
  const { facilityId, strDate: menuDate } = shown.items[0].menuItem
  const { ok, responseStatus } = await store.dispatch(getOffering({ facilityId, menuDate }))
  if (!ok) return { ok, responseStatus }
  const subCart = findUnchanged(shown)
  const isOffered = subCart && !subCart.items.some(findTrouble)
  return { ok, notice: isOffered ? undefined : ShopNotice.GONE }
}

/** Whether an order can still be had at its time. Where nobody can say, the order itself will tell. */
const isTimeLeft = async ({ menuId, strDate: date, items, pickup }: SubCart) => {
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

/** Checks a last time that an order can be had as it was shown. */
export const checkOrder = async (shown: SubCart) => {
  const check = await checkMenu(shown)
  if (check.notice || !check.ok || (await isTimeLeft(shown))) return check
  return { ok: true, notice: ShopNotice.GONE }
}
