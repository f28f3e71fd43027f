import { store } from '@/helpers/store/store'
import { findTrouble } from '../helpers/findTrouble'
import { findUnchanged } from '../helpers/findUnchanged'
import type { SubCart } from '../types/ShopCart'
import { ShopNotice } from '../types/ShopNotice'
import { checkTime } from './checkTime'
import { getOffering } from './getOffering'

/** Checks a last time that an order can be had as it was shown. */
export const checkOrder = async (shown: SubCart) => {
  const { facilityId, strDate: menuDate } = shown.items[0].menuItem
  const { ok, responseStatus } = await store.dispatch(getOffering({ facilityId, menuDate }))
  if (!ok) return { ok, responseStatus }
  const subCart = findUnchanged(shown)
  const isOffered = subCart && !subCart.items.some(findTrouble) && (await checkTime(subCart))
  return { ok, notice: isOffered ? undefined : ShopNotice.GONE }
}
