/*
 * Reads an order of the history together with its dishes. An order needs a numeric `orderId`,
 * whereas an unreadable `isPaid` becomes false and an unreadable list of dishes becomes an empty
 * one. `OpenedOrder` spreads these entries, so a field that is added or tightened here changes
 * what is kept of the order looked at last, too.
 */
import { boolean, fallback, type InferOutput, number, object } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { moment } from '@/helpers/answers/moment'
import { plainText } from '@/helpers/answers/plainText'
import { text } from '@/helpers/answers/text'

/**
 * A dish whose quantity can't be read counts as one.
 */
const OrderedItem = object({
  name: plainText,
  price: maybe(number()),
  quantity: fallback(number(), 1),
  imageUrl: text,
})

/** An order of the history. */
export const PlacedOrder = object({
  orderId: number(),
  orderNumber: text,
  facilityId: text,
  /** With its time, which is that of the site. */
  pickupDate: moment,
  pickupLocation: text,
  /** A `DeliveryOptionType`. */
  deliveryOptionType: text,
  status: text,
  isPaid: fallback(boolean(), false),
  orderItems: fallback(listOf(OrderedItem), []),
  subTotal: maybe(number()),
  tax: maybe(number()),
  delivery: maybe(number()),
  totalAmount: maybe(number()),
  instructions: text,
  phoneNumber: text,
})
export type PlacedOrder = InferOutput<typeof PlacedOrder>
