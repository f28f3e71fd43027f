import type { SubCartAddress } from '../types/ShopCart'
import type { ShopState } from '../types/ShopState'
import { isSameOrder } from './getSubCarts'

/** What somebody has begun to order of a menu. */
export const findOpenOrder = (state: ShopState | undefined, address: SubCartAddress) => {
  const draft = state?.draftOrders.find(other => isSameOrder(other, address))
  return state?.openOrders?.find(({ trackingId }) => trackingId === draft?.submissionTrackingId)
}
