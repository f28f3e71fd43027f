import {
  boolean,
  fallback,
  type InferOutput,
  number,
  object,
  pipe,
  string,
  transform,
  union,
} from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { plainText } from '@/helpers/answers/plainText'
import { text } from '@/helpers/answers/text'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import { ProductPortion } from './ProductPortion'
import { ViewablePrice } from './ViewablePrice'

/** Comes as a text, which tells the site's own time, or in milliseconds; it is kept as these. */
const moment = pipe(
  union([string(), number()]),
  transform(time => (typeof time === 'number' ? time : parseLocalDate(time, true).getTime())),
)

/** A dish. */
export const OrderMenuItem = object({
  menuItemId: number(),
  name: plainText,
  description: plainText,
  /** The meal for which it is offered, such as "Lunch". */
  mealName: plainText,
  isOrderable: fallback(boolean(), false),
  /** That of its default portion. */
  price: fallback(number(), 0),
  viewablePrices: fallback(listOf(ViewablePrice), []),
  /** It can be ordered from `startTime` on and before `endTime`. */
  startTime: maybe(moment),
  endTime: maybe(moment),
  listImage: text,
  detailsImage: text,
  productPortions: listOf(ProductPortion),
})
export type OrderMenuItem = InferOutput<typeof OrderMenuItem>
