import {
  boolean,
  fallback,
  type InferOutput,
  object,
  pipe,
  string,
  transform,
  union,
} from 'valibot'
import { plainText } from '@/helpers/answers/plainText'
import { text } from '@/helpers/answers/text'

export const MenuAllergen = pipe(
  union([
    object({
      /** The kind, an `AllergenType`. */
      id: text,
      name: plainText,
      /** Where nothing is said, it is taken to be there: that makes nobody ill. */
      contains: fallback(boolean(), true),
    }),
    // Alone, its name is enough for the same reason.
    pipe(
      string(),
      transform(name => ({ id: name, name, contains: true })),
    ),
  ]),
  // Either of the two says what it is.
  transform(({ id, name, contains }) => ({ id: id || name, name: name || id, contains })),
)
export type MenuAllergen = InferOutput<typeof MenuAllergen>

/** A kind that the dishes of a site may contain. */
export const OrderAllergen = pipe(
  object({ name: plainText, allergen: string() }),
  transform(({ name, allergen }) => ({ name: name || allergen, allergen })),
)
export type OrderAllergen = InferOutput<typeof OrderAllergen>
