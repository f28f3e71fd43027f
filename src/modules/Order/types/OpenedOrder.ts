import { type InferOutput, object, string } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'
import { PlacedOrder } from './PlacedOrder'

/** The order that was looked at last, and where it was placed. */
export const OpenedOrder = object({
  ...PlacedOrder.entries,
  siteId: maybe(string()),
  currency: maybe(string()),
})
export type OpenedOrder = InferOutput<typeof OpenedOrder>
