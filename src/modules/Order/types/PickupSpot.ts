import { type InferOutput, number, object } from 'valibot'
import { text } from '@/helpers/answers/text'

/** A place where an order can be fetched or eaten. */
export const PickupSpot = object({ pickupSpotId: number(), name: text })
export type PickupSpot = InferOutput<typeof PickupSpot>
