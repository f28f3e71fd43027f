import { boolean, type InferOutput, number, object, picklist, string } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'

/** What the user knows of an order that has left the cart. */
export const OrderStatus = {
  /** It may have gone through: nobody has said so far. */
  UNKNOWN: 'unknown',
  /** Its payment page was opened, and nobody has paid there yet. */
  UNPAID: 'unpaid',
  /** Somebody says that it is paid. Until that is settled, its dishes are no longer in the cart. */
  PAID: 'paid',
  /** Nothing has come of it, as the user knows. It may still arrive late. */
  FAILED: 'failed',
  /** Nobody could say, and the user has its dishes in the cart once more, or has ordered beside it. */
  REPEATED: 'repeated',
  /** The same, and it has not arrived so far. It may still do so late. */
  REPLACED: 'replaced',
} as const
export type OrderStatus = (typeof OrderStatus)[keyof typeof OrderStatus]

/** How somebody has tried to pay for it: by that one reads what the back end says of its payment. */
export const PaymentWay = { LATER: 'later', ONLINE: 'online', BOTH: 'both' } as const
export type PaymentWay = (typeof PaymentWay)[keyof typeof PaymentWay]

export const OrderIds = object({
  /** The same for all tries to order one cart. */
  trackingId: string(),
  /** That of the back end. */
  orderId: maybe(number()),
})
export type OrderIds = InferOutput<typeof OrderIds>

/** An order that has left the cart, until it is known what becomes of it. */
export const OpenOrder = object({
  ...OrderIds.entries,
  siteId: string(),
  /** The day for which it is: "2023-02-10". */
  date: string(),
  status: picklist(Object.values(OrderStatus)),
  way: picklist(Object.values(PaymentWay)),
  /** In milliseconds. */
  leftAt: maybe(number()),
  /** The back end takes no change of it any more: somebody may have paid. */
  isLocked: maybe(boolean()),
})
export type OpenOrder = InferOutput<typeof OpenOrder>
