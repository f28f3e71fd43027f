import {
  boolean,
  fallback,
  type InferOutput,
  number,
  object,
  optional,
  parse,
  pipe,
  string,
  transform,
  unknown,
} from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { plainText } from '@/helpers/answers/plainText'
import { text } from '@/helpers/answers/text'
import { formatDay } from '@/helpers/dates/formatDay'
import { parseLocalDate } from '@/helpers/dates/parseLocalDate'
import { DeliveryOptionType } from './DeliveryOptionType'
import { OrderMenuItem } from './OrderMenuItem'

const flag = fallback(boolean(), false)
const Dishes = fallback(listOf(OrderMenuItem), [])

/** Reads dishes when somebody looks at them: a site may have thousands, of which few are shown. */
const withDishes = <Part extends { items?: unknown }>({ items, ...part }: Part) => {
  let dishes: InferOutput<typeof Dishes> | undefined
  return {
    ...part,
    get items() {
      dishes ??= parse(Dishes, items)
      return dishes
    },
  }
}

export const FulfillmentType = object({
  id: number(),
  /** A `DeliveryOptionType`. */
  type: text,
})
export type FulfillmentType = InferOutput<typeof FulfillmentType>

const items = optional(unknown())
const OrderMenuSubSection = pipe(object({ name: plainText, items }), transform(withDishes))
const OrderMenuSection = pipe(
  object({
    name: plainText,
    subSections: fallback(listOf(OrderMenuSubSection), []),
    items,
  }),
  transform(withDishes),
)
export type OrderMenuSection = InferOutput<typeof OrderMenuSection>

const OrderMenuDayPart = object({
  name: plainText,
  sections: fallback(listOf(OrderMenuSection), []),
})

/** What a restaurant offers on a day. Every list is shown in the order in which it comes. */
export const OrderMenu = pipe(
  object({
    id: number(),
    facilityId: text,
    name: plainText,
    /** A day of the calendar, whatever time and time zone it comes with. */
    date: pipe(
      string(),
      transform(date => formatDay(parseLocalDate(date))),
    ),
    /** Otherwise it is only there to be looked at. */
    isOrderable: flag,
    isConferenceCatering: flag,
    fulfillmentTypes: fallback(listOf(FulfillmentType), []),
    message: plainText,
    logoUrl: text,
    dayParts: fallback(listOf(OrderMenuDayPart), []),
  }),
  transform(menu => ({
    ...menu,
    isScanAndGo: menu.fulfillmentTypes.some(({ type }) => type === DeliveryOptionType.ScanAndGo),
  })),
)
export type OrderMenu = InferOutput<typeof OrderMenu>
