/*
 * Reads the shop's answer with a list of orders: OrdersAnswer holds ShopOrders, and each of these
 * holds OrderItems. The schemas are lenient, so that one odd field doesn't cost the whole answer:
 * an amount falls back to 0, and items that can't be read to an empty list.
 */
import { fallback, type InferOutput, number, object, pipe, string, transform, union } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { plainText } from '@/helpers/answers/plainText'
import { text } from '@/helpers/answers/text'
import { TaxLine } from './ShopDraftOrder'

/**
 * Null, an absent field and a numeral in quotes such as "12.5" all give 0, because number() takes
 * no strings.
 */
const amount = fallback(number(), 0)

const OrderItem = object({
  name: plainText,
  quantity: amount,
  price: amount,
  /** Counts instead of the price, where there is one. */
  consumerPrice: amount,
})

/**
 * The id may come as a number or a string but is a string from here on: 17 becomes "17".
 */
export const ShopOrder = object({
  orderId: pipe(union([number(), string()]), transform(String)),
  status: text,
  facilityName: plainText,
  /** The time at the site. */
  pickupDate: text,
  orderItems: fallback(listOf(OrderItem), []),
  delivery: amount,
  tax: amount,
  taxArray: maybe(listOf(TaxLine)),
  totalAmount: amount,
})
export type ShopOrder = InferOutput<typeof ShopOrder>

export const OrdersAnswer = object({ orders: listOf(ShopOrder) })
export type OrdersAnswer = InferOutput<typeof OrdersAnswer>
