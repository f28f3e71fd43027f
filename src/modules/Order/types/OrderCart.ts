import type { FulfillmentType } from './OrderMenu'

/** What was chosen of one group of options. */
export interface OrderCartItemModifier {
  modifierId: number
  /** In the order in which they were chosen. */
  values: {
    valueId: number
    quantity: number
    price?: number
    firstFree?: number
    isFirstSelected: boolean
  }[]
  firstFree?: number
  displayText?: string
}

export interface OrderCartItem {
  id: string
  menuItemId: number
  foodItemId: number
  uomId: number
  name: string
  description: string
  img: string
  /** Of one, with its options. */
  price: number
  quantity: number
  modifiers?: OrderCartItemModifier[]
  modifiersDisplayText?: string
  isVegan: boolean
  isVegetarian: boolean
}

/** Where and when an order is fetched. What is null was chosen, and is no longer. */
export interface PickupInformation {
  pickupSpotId?: string | null
  pickupSpotName?: string | null
  pickupTimeSlotId?: string | null
  pickupTime?: string | null
  pickupInstructions?: string
  pickupPhoneNumber?: string
}

/** A try to order the cart. Until it is known how it has ended, nothing else happens to the cart. */
export interface Submission {
  /** Known as soon as the order may have reached the back end. */
  orderId?: number
  /** The user has been told that it has failed, as far as that could be known. */
  isTold?: boolean
}

/** Always has a line: it comes with the first one and goes with the last. */
export interface OrderCart {
  siteId: string
  facilityId: string
  menuId: number
  /** The day of the menu: "2023-02-10". */
  date: string
  /** The meal of the dish that came first. */
  moment: string
  submissionTrackingId: string
  menuPortionItems: OrderCartItem[]
  pickupInformation?: PickupInformation
  selectedFulfillmentType?: FulfillmentType
  /** False where the next free time was asked for, and there is none. */
  orderingEnabled?: boolean
  submission?: Submission
}
