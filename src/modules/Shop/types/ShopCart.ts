import type { ShopMenuItem } from './ShopMenu'
import type { Whole } from './Whole'

/** How many of each option are chosen, by its id. */
export type ChosenOptions = Record<string, number>

export interface ShopCartItem {
  id: string
  /** As it was offered last: the cart needs no menu to be there. */
  menuItem: ShopMenuItem
  options: ChosenOptions
  qty: number
}

/** One order: all that is from one menu, for one day. */
export interface SubCartAddress {
  menuId: string
  /** Such as "2023-02-10". */
  strDate: string
}

export interface PickupSpot {
  id: string
  name: string
}

/** Where and when an order is picked up. Place and time may each be chosen first. */
export interface PickupChoice {
  spot?: PickupSpot
  /** Such as "12:15:00". */
  time?: string
  /** Of the place at that time. */
  slotId?: string
}

export interface ShopPickupChoice extends SubCartAddress, PickupChoice {}

export interface ShopCart {
  items: ShopCartItem[]
  /** At most one for each order. */
  pickupInfo: ShopPickupChoice[]
}

/** What is ordered at once. There are several only where a menu was exchanged meanwhile. */
export interface SubCart extends SubCartAddress, Whole<Omit<ShopCart, 'items' | 'pickupInfo'>> {
  items: [ShopCartItem, ...ShopCartItem[]]
  pickup?: ShopPickupChoice
}
