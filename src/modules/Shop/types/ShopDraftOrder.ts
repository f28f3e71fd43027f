import { fallback, type InferOutput, number, object } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'
import type { PickupChoice, ShopCartItem, SubCartAddress } from './ShopCart'

const amount = fallback(number(), 0)

export const TaxLine = object({ label: text, applicableOn: amount, amount })
export type TaxLine = InferOutput<typeof TaxLine>

/** What the back end makes of an order before it is submitted. */
export const DraftAnswer = object({
  orderId: number(),
  total: number(),
  tax: amount,
  delivery: amount,
  taxArray: maybe(listOf(TaxLine)),
})
export type DraftAnswer = InferOutput<typeof DraftAnswer>

/** What a draft was made of: with anything else it has another total. */
export interface DraftContent {
  items: Pick<ShopCartItem, 'id' | 'qty'>[]
  pickup: PickupChoice
}

/** An order that the back end has, or may have: also a post without an answer may have reached it. */
export interface ShopDraftOrder extends SubCartAddress {
  submissionTrackingId: string
  answer?: DraftAnswer
  /** Absent while it is being posted, and after that has failed. */
  content?: DraftContent
  /** What was submitted: it may have gone through, whatever the page has heard of it. */
  submitted?: DraftContent
}
