import { type InferOutput, number, object, string } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'

export const PendingOrderAnswer = object({
  orderNumber: string(),
  outletId: maybe(number()),
  pickupTime: text,
  orderStatus: text,
  deliveryOptionId: maybe(number()),
})

/** An open order at a restaurant. */
export interface PendingOrder extends InferOutput<typeof PendingOrderAnswer> {
  /** Where the guest sits who has checked in. */
  tableNumber?: string
  isCheckedIn?: boolean
}
