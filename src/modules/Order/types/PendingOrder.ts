import { boolean, type InferOutput, number, object, string } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'
import { moment } from '@/helpers/answers/moment'
import { text } from '@/helpers/answers/text'

/** An open order at a restaurant. */
export const PendingOrder = object({
  orderNumber: string(),
  outletId: maybe(number()),
  pickupTime: moment,
  orderStatus: text,
  deliveryOptionId: maybe(number()),
  /** Where the guest sits who has checked in. */
  tableNumber: maybe(string()),
  isCheckedIn: maybe(boolean()),
})
export type PendingOrder = InferOutput<typeof PendingOrder>
