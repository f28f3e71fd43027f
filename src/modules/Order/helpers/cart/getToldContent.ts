import type { OrderState } from '../../types/OrderState'
import type { OrderType } from '../../types/OrderType'
import { getTableNumber } from '../getTableNumber'

/** What the kitchen is told of the cart beside what its price depends on: "no nuts" is free. */
export const getToldContent = (order: Partial<OrderState>, orderType?: OrderType) => {
  const { facilityId = '', pickupInformation = {} } = order.cart ?? {}
  const { pickupInstructions = '', pickupPhoneNumber = '' } = pickupInformation
  const table = getTableNumber(order, facilityId)
  return JSON.stringify([pickupInstructions, pickupPhoneNumber, table, orderType])
}
