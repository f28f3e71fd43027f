import type { SubCartAddress } from '../types/ShopCart'
import type { ShopState } from '../types/ShopState'
import { isSameOrder } from './getSubCarts'

type Orders = Pick<ShopState, 'draftOrders' | 'openOrders'>

/** What somebody has begun to order of a menu. */
export const findOpenOrder = (state: Orders | undefined, address: SubCartAddress) => {
  const draft = state?.draftOrders.find(other => isSameOrder(other, address))
  return state?.openOrders?.find(({ trackingId }) => trackingId === draft?.submissionTrackingId)
}

/** The same, until it is known what becomes of it, or given up: so long, nothing changes what was sent. */
export const findSentOrder = (state: Orders | undefined, address: SubCartAddress) => {
  const order = findOpenOrder(state, address)
  return order && (order.isChecked || !order.isGivenUp) ? order : undefined
}
