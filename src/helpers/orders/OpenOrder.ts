import { boolean, type InferOutput, number, object, picklist, string } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'

/** How far an order has got that may be one by now. */
export const OrderStage = {
  /** It was sent, to be paid later. */
  SENT: 'sent',
  /** Its payment page was opened, and has not led back. */
  PAYING: 'paying',
  /** The payment page says that it is paid. */
  PAID: 'paid',
  /** The back end says that a payment is being checked. */
  PROCESSING: 'processing',
  /** The payment page says that it is not paid. */
  UNPAID: 'unpaid',
  /** Nothing can be made of it any more: the next try is another order. */
  CANCELLED: 'cancelled',
} as const
export type OrderStage = (typeof OrderStage)[keyof typeof OrderStage]

/** An order that somebody has asked for, until it is known what becomes of it. */
export const OpenOrder = object({
  /** The same for all tries to order one cart. */
  trackingId: string(),
  /** That of the back end, from its first answer on. */
  orderId: maybe(number()),
  siteId: string(),
  /** The day for which it is: "2023-02-10". */
  date: string(),
  /** Missing as long as nothing of it has left. */
  stage: maybe(picklist(Object.values(OrderStage))),
  /** Somebody waits for it to leave, maybe once more. */
  isChecked: maybe(boolean()),
  /** The user has the cart back. As the order may still be paid, it is still asked about. */
  isGivenUp: maybe(boolean()),
  /** The user knows that a card was refused. */
  isDeclined: maybe(boolean()),
})
export type OpenOrder = InferOutput<typeof OpenOrder>
