import type { PickupSpot, SubCart } from './ShopCart'

interface OrderLine {
  /** What the back end calls the dish. */
  itemId: string
  uOMId?: number
  quantity: number
  /** The groups of which something was chosen. */
  modifiers: {
    modifierId: number
    sourceSystemKey: string
    values: {
      valueId: number
      sourceSystemKey: string
      quantity: number
      price: number
      selected: true
    }[]
  }[]
}

export interface OrderDraftRequest {
  menuId: string
  contact: {
    contactId?: string
    phoneNumber?: string
    firstName?: string
    lastName?: string
    email?: string
  }
  facilityId: string
  /** The order is to be placed, not only priced. */
  isCheckoutCall: boolean
  pickupSpot?: PickupSpot
  timeslotId?: string
  pickupDateTime?: string
  paymentOnPickup: boolean
  /** The same for all posts of an order: by it the back end knows them. */
  submissionTrackingId: string
  orderList: OrderLine[]
  /** Known from the first answer on. */
  orderId?: number
  /** What it describes. */
  subCart: SubCart
}
