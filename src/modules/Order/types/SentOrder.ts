import { type InferOutput, object } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'
import { OpenOrder } from '@/helpers/orders/OpenOrder'
import { LastOrder } from './LastOrder'

/** An order that the cart may have become. */
export const SentOrder = object({
  ...OpenOrder.entries,
  /** What the back end has taken last: this is what is confirmed, and leaves the cart. */
  summary: maybe(LastOrder),
})
export type SentOrder = InferOutput<typeof SentOrder>
