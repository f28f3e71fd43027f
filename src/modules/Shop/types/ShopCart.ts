import { boolean, type InferOutput, number, object, string, tupleWithRest } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { recordOf } from '@/helpers/answers/recordOf'
import { text } from '@/helpers/answers/text'
import { ShopMenuItem } from './ShopMenu'

/** How many of each option are chosen, by its id. */
const ChosenOptions = recordOf(number())
export type ChosenOptions = InferOutput<typeof ChosenOptions>

export const ShopCartItem = object({
  id: string(),
  /** As it was offered last: the cart needs no menu to be there. */
  menuItem: ShopMenuItem,
  options: ChosenOptions,
  qty: number(),
})
export type ShopCartItem = InferOutput<typeof ShopCartItem>

/** One order: all that is from one menu, for one day. */
export const SubCartAddress = object({
  menuId: string(),
  /** Such as "2023-02-10". */
  strDate: string(),
})
export type SubCartAddress = InferOutput<typeof SubCartAddress>

const PickupSpot = object({ id: string(), name: text })
export type PickupSpot = InferOutput<typeof PickupSpot>

/** Where and when an order is picked up. Place and time may each be chosen first. */
export const PickupChoice = object({
  spot: maybe(PickupSpot),
  /** Such as "12:15:00". */
  time: maybe(string()),
  /** Of the place at that time. */
  slotId: maybe(string()),
})
export type PickupChoice = InferOutput<typeof PickupChoice>

const ShopPickupChoice = object({ ...SubCartAddress.entries, ...PickupChoice.entries })
export type ShopPickupChoice = InferOutput<typeof ShopPickupChoice>

export const ShopCart = object({
  items: listOf(ShopCartItem),
  /** At most one for each order. */
  pickupInfo: listOf(ShopPickupChoice),
  /** It is empty because its day has passed. */
  hasEnded: maybe(boolean()),
})
export type ShopCart = InferOutput<typeof ShopCart>

/** Whatever else a cart gets belongs to each of its orders, too. */
const { items, pickupInfo, hasEnded, ...others } = ShopCart.entries

/** What is ordered at once. There are several only where a menu was exchanged meanwhile. */
export const SubCart = object({
  ...SubCartAddress.entries,
  ...others,
  items: tupleWithRest([ShopCartItem], ShopCartItem),
  pickup: maybe(ShopPickupChoice),
})
export type SubCart = InferOutput<typeof SubCart>

/** What somebody has agreed to. */
export interface ShownOrder {
  subCart: SubCart
  total: number
  paymentOnPickup: boolean
}
