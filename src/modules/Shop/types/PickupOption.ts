import type { PickupSpot } from './ShopCart'

/** A place where an order can be picked up, and when. */
export interface PickupOption extends PickupSpot {
  slots: {
    id: string
    /** Such as "12:15:00". */
    time: string
  }[]
}
