import {
  boolean,
  fallback,
  type InferOutput,
  minLength,
  nullish,
  number,
  object,
  picklist,
  pipe,
  string,
} from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'
import { DishChoice } from './DishChoice'
import { FulfillmentType } from './OrderMenu'
import { PaymentModality } from './PaymentModality'

const flag = fallback(boolean(), false)

export const OrderCartItem = object({
  id: string(),
  menuItemId: number(),
  ...DishChoice.entries,
  name: text,
  description: text,
  /** As its portion says them, where the dish is sold in several sizes. */
  portion: text,
  portionSize: text,
  img: text,
  /** Of one, with its options. */
  price: number(),
  quantity: number(),
  isVegan: flag,
  isVegetarian: flag,
})
export type OrderCartItem = InferOutput<typeof OrderCartItem>

const choice = nullish(string())

/**
 * Where and when an order is fetched. What is null was chosen, and is no longer. A time without its
 * slot was chosen, too, and is taken by now.
 */
export const PickupInformation = object({
  pickupSpotId: choice,
  pickupSpotName: choice,
  pickupTimeSlotId: choice,
  pickupTime: choice,
  pickupInstructions: maybe(string()),
  pickupPhoneNumber: maybe(string()),
})
export type PickupInformation = InferOutput<typeof PickupInformation>

/** Always has a line: it comes with the first one and goes with the last. */
export const OrderCart = object({
  siteId: string(),
  /** That of its site. */
  currency: maybe(string()),
  facilityId: string(),
  menuId: number(),
  /** The day of the menu: "2023-02-10". */
  date: string(),
  /** The meal of the dish that came first. */
  moment: text,
  submissionTrackingId: string(),
  menuPortionItems: pipe(listOf(OrderCartItem), minLength(1)),
  pickupInformation: maybe(PickupInformation),
  selectedFulfillmentType: maybe(FulfillmentType),
  /** The table at which somebody sat when that way was chosen. */
  table: maybe(string()),
  paymentMethod: maybe(picklist(Object.values(PaymentModality))),
  /** False where the next free time was asked for, and there is none. */
  orderingEnabled: maybe(boolean()),
})
export type OrderCart = InferOutput<typeof OrderCart>
