/*
 * Tells whether a chosen slot is still among those offered: its id and time must both match.
 */
import type { PickupInformation } from '../../types/OrderCart'
import type { PickupTimeSlot } from '../../types/PickupTimeSlot'

export const isTimeOffered = (
  { pickupTimeSlotId, pickupTime }: PickupInformation,
  offered: PickupTimeSlot[],
) =>
  offered.some(
    ({ timeSlotId, time }) => String(timeSlotId) === pickupTimeSlotId && time === pickupTime,
  )
