import { type InferOutput, number, object, picklist, string } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'

/** What the user knows of an order that may be one by now. */
export const OrderStatus = {
  /** It was sent, to be paid later, and nobody has said yet whether it has arrived. */
  SENT: 'sent',
  /** Its payment page was opened. As far as anybody knows, it isn't paid. */
  UNPAID: 'unpaid',
  /** Somebody says that it is paid. Until that is confirmed, it may take long. */
  PAID: 'paid',
  /** Nothing has come of it, as the user knows. It may still arrive late. */
  FAILED: 'failed',
} as const
export type OrderStatus = (typeof OrderStatus)[keyof typeof OrderStatus]

/** How somebody has tried to pay for it: by that one reads what the back end says of its payment. */
export const PaymentWay = { LATER: 'later', ONLINE: 'online', BOTH: 'both' } as const
export type PaymentWay = (typeof PaymentWay)[keyof typeof PaymentWay]

/** An order that has left the cart, until it is known what becomes of it. */
export const OpenOrder = object({
  /** The same for all tries to order one cart. */
  trackingId: string(),
  /** That of the back end. */
  orderId: maybe(number()),
  siteId: string(),
  /** The day for which it is: "2023-02-10". */
  date: string(),
  status: picklist(Object.values(OrderStatus)),
  way: picklist(Object.values(PaymentWay)),
})
export type OpenOrder = InferOutput<typeof OpenOrder>

/** The last order that went through, by which a window knows it that another one has told of it. */
export const PlacedIds = object({ trackingId: string(), orderId: maybe(number()) })
export type PlacedIds = InferOutput<typeof PlacedIds>
