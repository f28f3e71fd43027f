import type { OrderState } from '../../types/OrderState'

/** The order that somebody has begun to make of the cart. */
export const getOrderOfCart = ({ cart, openOrders = [] }: Partial<OrderState> = {}) =>
  openOrders.find(({ trackingId }) => trackingId === cart?.submissionTrackingId)
