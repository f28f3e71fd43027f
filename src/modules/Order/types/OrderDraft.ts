import { fallback, type InferOutput, number, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'

/** What one unit of a food item costs, and how much less that is. */
const PromotionalDiscount = object({ foodItemId: number(), price: number(), discount: number() })
export type PromotionalDiscount = InferOutput<typeof PromotionalDiscount>

/** What the back end makes of the cart. */
export const OrderDraft = object({
  orderId: number(),
  total: number(),
  subtotal: maybe(number()),
  tax: maybe(number()),
  delivery: maybe(number()),
  promotionDiscount: maybe(number()),
  promotionName: text,
  promotionalDiscountForItems: fallback(listOf(PromotionalDiscount), []),
})
export type OrderDraft = InferOutput<typeof OrderDraft>

export const PricedDraft = object({
  ...OrderDraft.entries,
  /** What it is the price of, as `getPricedContent` writes it. */
  pricedContent: string(),
  /** What else the kitchen was told, as `getToldContent` writes it. */
  toldContent: maybe(string()),
})
export type PricedDraft = InferOutput<typeof PricedDraft>
