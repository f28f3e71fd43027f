import { type InferOutput, nonOptional, number, object } from 'valibot'
import { moment } from '@/helpers/answers/moment'

export const PickupTimeSlot = object({
  timeSlotId: number(),
  /** Day and time, which are those of the site. */
  time: nonOptional(moment),
})
export type PickupTimeSlot = InferOutput<typeof PickupTimeSlot>
