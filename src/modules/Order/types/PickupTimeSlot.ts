import { type InferOutput, number, object } from 'valibot'
import { text } from '@/helpers/answers/text'

export const PickupTimeSlot = object({
  timeSlotId: number(),
  /** Day and time, which are those of the site. */
  time: text,
})
export type PickupTimeSlot = InferOutput<typeof PickupTimeSlot>
