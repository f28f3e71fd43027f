import { pagePaths } from '../config'

/** Where the payment of an order is followed. The end of the path names its outcome, once there is one. */
export const getPaymentPath = (orderId: number) =>
  pagePaths.Checkout.replace(':id', String(orderId))
