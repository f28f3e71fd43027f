import { boolean, fallback, type InferOutput, object, string } from 'valibot'
import { text } from '@/helpers/answers/text'

export const MenuAllergen = object({
  /** The kind, an `AllergenType`. One without a kind is still named. */
  id: text,
  name: text,
  /** Where nothing is said, it is taken to be there: that makes nobody ill. */
  contains: fallback(boolean(), true),
})
export type MenuAllergen = InferOutput<typeof MenuAllergen>

/** A kind that the dishes of a site may contain. */
export const OrderAllergen = object({ name: text, allergen: string() })
export type OrderAllergen = InferOutput<typeof OrderAllergen>
