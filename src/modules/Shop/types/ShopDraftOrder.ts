import { fallback, type InferOutput, number, object, pipe, string, transform } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { plainText } from '@/helpers/answers/plainText'
import { OpenOrder } from '@/helpers/orders/OpenOrder'
import { PickupChoice, ShopCartItem, SubCart, SubCartAddress } from './ShopCart'

const amount = fallback(number(), 0)

export const TaxLine = object({ label: plainText, applicableOn: amount, amount })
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

const { id, qty } = ShopCartItem.entries

/** Whoever makes one has to name every field, also where it is undefined. */
type Whole<Part> = { [Field in keyof Required<Part>]: Part[Field] }

/**
 * What a draft was made of: with anything else it has another total. Whatever a cart gets besides
 * belongs here, too, or a change of it would never be sent.
 */
export interface DraftContent
  extends Whole<Omit<SubCart, keyof SubCartAddress | 'items' | 'pickup'>> {
  /** The id says which dish it is, with which options. */
  items: Whole<Omit<ShopCartItem, 'menuItem' | 'options'>>[]
  pickup: Whole<PickupChoice>
}

const KeptContent = pipe(
  object({ items: listOf(object({ id, qty })), pickup: PickupChoice }),
  transform(
    ({ items, pickup: { spot, time, slotId } }): DraftContent => ({
      items,
      pickup: { spot, time, slotId },
    }),
  ),
)

/** What the back end has, or may have, of an order: also a post without an answer may have reached it. */
export const ShopDraftOrder = object({
  ...SubCartAddress.entries,
  submissionTrackingId: string(),
  answer: maybe(DraftAnswer),
  /** Absent while it is being posted, and after that has failed. */
  content: maybe(KeptContent),
})
export type ShopDraftOrder = InferOutput<typeof ShopDraftOrder>

/** An order that has left the cart. */
export const SentShopOrder = object({
  ...OpenOrder.entries,
  /** What the back end has taken last, and what that was made of. After a logout, nobody knows. */
  answer: maybe(DraftAnswer),
  subCart: maybe(SubCart),
})
export type SentShopOrder = InferOutput<typeof SentShopOrder>
