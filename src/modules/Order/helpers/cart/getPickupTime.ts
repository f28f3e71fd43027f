import type { PickupInformation } from '../../types/OrderCart'

/** The time for which an order is: one that was chosen, and is taken by now, is not. */
export const getPickupTime = ({ pickupTimeSlotId, pickupTime }: PickupInformation = {}) =>
  (pickupTimeSlotId && pickupTime) || undefined
