/*
 * Types what is sent to have a cart priced: where, when and how it is wanted, next to its dishes.
 */
import type { ThemeSetting } from '@/helpers/theme/themeKeys'
import type { DishChoice } from './DishChoice'
import type { OrderCartItem, PickupInformation } from './OrderCart'
import type { OrderType } from './OrderType'

/** A cart as the back end prices it. */
export interface DraftOrderRequest
  extends Pick<PickupInformation, 'pickupSpotId' | 'pickupSpotName'> {
  siteId: string
  /** That of the draft before. */
  orderId?: number
  facilityId: string
  menuId: number
  pickupDate: string
  timeSlotId: number
  /**
   * Of a cart line only the choice and these fields go along; the line's own price is not among
   * them.
   */
  menuPortionItems: (DishChoice &
    Pick<OrderCartItem, 'menuItemId' | 'quantity' | 'name'> & { cartmenuItemId: string })[]
  instructions?: string
  phoneNumber?: string
  trackingId: string
  theme: ThemeSetting[]
  deliveryOptionId?: number
  deliveryOptionType?: string
  table?: string
  orderType?: OrderType
}
