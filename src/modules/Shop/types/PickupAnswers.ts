/*
 * Describes the answers about pickup places and pickup times as valibot schemas, and infers the
 * types from them, so that a changed schema changes its type as well.
 */
import { type InferOutput, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { plainText } from '@/helpers/answers/plainText'

export const PickupSpotsAnswer = object({
  pickupSpots: listOf(object({ id: string(), name: plainText })),
})
export type PickupSpotsAnswer = InferOutput<typeof PickupSpotsAnswer>

export const PickupSlotsAnswer = object({
  /** The time of the site, with its day: "2023-02-10T12:15:00". */
  timeSlots: listOf(object({ id: string(), time: string() })),
})
export type PickupSlotsAnswer = InferOutput<typeof PickupSlotsAnswer>
