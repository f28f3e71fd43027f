import {
  boolean,
  fallback,
  type GenericSchema,
  type InferOutput,
  number,
  object,
  pipe,
  record,
  string,
  transform,
  union,
  unknown,
} from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { plainText } from '@/helpers/answers/plainText'
import { text } from '@/helpers/answers/text'
import { textOrNumber } from '@/helpers/answers/textOrNumber'

const flag = fallback(boolean(), false)
const amount = fallback(number(), 0)

/** A number, or a text such as "64g". */
const fact = maybe(union([string(), number()]))
const facts = {
  calories: fact,
  fat: fact,
  saturatedfat: fact,
  carbohydrates: fact,
  sugar: fact,
  protein: fact,
  sodium: fact,
}
const NutritionRecord = object(facts)
export type NutritionRecord = InferOutput<typeof NutritionRecord>

const Allergen = union([
  // Where nothing is said, it is taken to be there: that makes nobody ill.
  object({ name: plainText, contains: fallback(boolean(), true) }),
  pipe(
    string(),
    transform(name => ({ name, contains: true })),
  ),
])
const allergens = fallback(listOf(Allergen), [])

const ModifierValue = object({
  ...facts,
  valueid: number(),
  sourcesystemkey: text,
  name: plainText,
  price: amount,
  sortorder: amount,
  minimumquantity: amount,
  maximumquantity: amount,
  allergens,
})

const lowerNames = (fields: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(fields).map(([name, value]) => [name.toLowerCase(), value]))

/** A record whose fields the back end names in any case; the schema has them in lower case. */
const inAnyCase = <Schema extends GenericSchema<Record<string, unknown>>>(schema: Schema) =>
  pipe(record(string(), unknown()), transform(lowerNames), schema)

const ModifierGroup = object({
  modifierid: number(),
  sourcesystemkey: text,
  name: plainText,
  type: amount,
  selectionlimit: amount,
  isrequired: flag,
  values: fallback(listOf(inAnyCase(ModifierValue)), []),
})
export type ModifierGroup = InferOutput<typeof ModifierGroup>

const FacilityMenuItem = object({
  id: string(),
  name: plainText,
  description: plainText,
  /** Decimal numbers, as texts such as "14.20", or empty. */
  price: textOrNumber,
  displayPrice: textOrNumber,
  priceInText: plainText,
  category: plainText,
  listImageUrl: text,
  detailImageUrl: text,
  ingredients: plainText,
  portionSize: textOrNumber,
  nutritionFacts: maybe(inAnyCase(NutritionRecord)),
  allergens,
  isOrderable: flag,
  modifiers: fallback(listOf(inAnyCase(ModifierGroup)), []),
  /** The unit in which it is sold. */
  uOMId: maybe(number()),
})
export type FacilityMenuItem = InferOutput<typeof FacilityMenuItem>

const Daypart = object({
  /** A meal, in any case. */
  name: plainText,
  sections: fallback(
    listOf(object({ name: plainText, items: fallback(listOf(FacilityMenuItem), []) })),
    [],
  ),
})

/** What a facility offers on a day. Every list is shown in the order in which it comes. */
export const FacilityMenu = object({
  id: string(),
  name: plainText,
  /** By it one asks where the food can be picked up. */
  pickupspotreferenceid: text,
  dayparts: fallback(listOf(Daypart), []),
})
export type FacilityMenu = InferOutput<typeof FacilityMenu>

export const OfferingAnswer = object({ menus: listOf(FacilityMenu) })
export type OfferingAnswer = InferOutput<typeof OfferingAnswer>
