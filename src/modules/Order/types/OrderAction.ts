import type { OrdersAction } from '@/helpers/orders/createOrdersReducer'
import type { TableSet } from '../api/setTable'
import type { CartNotice } from './CartNotice'
import type { OrderAllergen } from './MenuAllergen'
import type { OpenedOrder } from './OpenedOrder'
import type { OrderCart, OrderCartItem, PickupInformation } from './OrderCart'
import type { PricedDraft } from './OrderDraft'
import type { FulfillmentType } from './OrderMenu'
import type { MenusOfDay } from './OrderState'
import type { PaymentModality } from './PaymentModality'
import type { PendingOrder } from './PendingOrder'
import type { PlacedOrder } from './PlacedOrder'
import type { SentOrder } from './SentOrder'

/** What changes the dishes in the cart. */
export type CartLinesAction =
  | { type: 'CART_DUPLICATES_MERGED' }
  /** Its day is over. */
  | { type: 'CART_EXPIRED' }
  | { type: 'CART_ITEM_ADDED' | 'CART_ITEM_UPDATED'; menuItem: OrderCartItem }
  | { type: 'CART_ITEMS_REMOVED'; menuItemsIds: string[] }
  /** The id is that of the line. */
  | { type: 'CART_ITEM_QUANTITY_INCREASED' | 'CART_ITEM_QUANTITY_DECREASED'; menuItemId: string }

/** What changes how the cart is ordered. */
export type CartChoiceAction =
  | { type: 'SET_PICKUP_INFORMATION'; pickupInformation: PickupInformation }
  | { type: 'FULFILLMENT_TYPE_SET'; fulfillmentType: FulfillmentType; table?: string }
  | { type: 'PAYMENT_CHOSEN'; paymentMethod: PaymentModality }
  | {
      type: 'SET_ORDERING_AVAILABILITY'
      trackingId: string
      orderingEnabled: boolean
      pickupInformation?: PickupInformation
    }

/** What begins a cart, or ends it. */
export type WholeCartAction =
  { type: 'CART_INITIALIZED'; cart: OrderCart } | { type: 'CART_CLEANED' }

export type CartAction = CartLinesAction | CartChoiceAction | WholeCartAction

export type OrderAction =
  | CartAction
  | OrdersAction<SentOrder>
  | TableSet
  | ({ type: 'FACILITY_MENUS_FETCHING_FINISHED' } & MenusOfDay)
  /** They could not be read again. */
  | { type: 'MENUS_OUTDATED'; siteId: string; date: string }
  | { type: 'FETCHED_ALLERGENS'; siteId: string; allergens: OrderAllergen[] }
  | { type: 'CART_NOTICE_CHANGED'; notice?: CartNotice }
  | { type: 'SITE_CHANGED' | 'SITE_CHANGE_MODAL_CLOSED' }
  /** The shop has an action of this name, too, without an `orderDraft`. */
  | {
      type: 'ORDER_DRAFT_PERSISTED'
      orderDraft: PricedDraft
      trackingId: string
      /** As it was sent, where the back end has just taken it. */
      cart?: OrderCart
    }
  | { type: 'ORDER_HISTORY_FETCHED'; siteId: string; orders: PlacedOrder[] }
  | { type: 'ORDER_DETAILS_FETCHED'; order: OpenedOrder }
  | { type: 'PENDING_ORDERS_FETCHED'; facilityId: string; orders: PendingOrder[] }
  | { type: 'CHECK_IN_AT_TABLE_FINISHED'; orderId: number; tableNumber: string }

declare module '@/helpers/store/types' {
  interface Actions {
    Order: OrderAction
  }
}
