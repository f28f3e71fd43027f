import { type InferOutput, number, object } from 'valibot'
import { plainText } from '@/helpers/answers/plainText'

/** A place where an order can be fetched or eaten. */
export const PickupSpot = object({ pickupSpotId: number(), name: plainText })
export type PickupSpot = InferOutput<typeof PickupSpot>
