import { type InferOutput, object } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'
import { OpenOrder } from '@/helpers/orders/OpenOrder'
import { OrderCart } from './OrderCart'
import { OrderDraft } from './OrderDraft'

/** An order that has left the cart. */
export const SentOrder = object({
  ...OpenOrder.entries,
  /** What the back end has taken last, and the cart as it was then. After a logout, nobody knows. */
  draft: maybe(OrderDraft),
  cart: maybe(OrderCart),
})
export type SentOrder = InferOutput<typeof SentOrder>
