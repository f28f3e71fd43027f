import type { CartNotice } from './CartNotice'
import type { OrderAllergen } from './MenuAllergen'
import type { MenuType } from './MenuType'
import type { OpenedOrder } from './OpenedOrder'
import type { OrderCart } from './OrderCart'
import type { PricedDraft } from './OrderDraft'
import type { PendingOrder } from './PendingOrder'
import type { PlacedOrder } from './PlacedOrder'
import type { SentOrder } from './SentOrder'

/** The menus of a site for a day, and what was asked for to get them. */
export interface MenusOfDay {
  siteId: string
  date: string
  /** All of them, where none is named. */
  menuType?: MenuType
  /** As the back end has written them: see `readMenus`. */
  menus: string
}

/** When the back end has said so; not what the device has kept, or what could not be read again. */
interface MenuReading {
  menus: string
  /** In milliseconds. */
  readAt: number
}

/** "No nuts, I am allergic" is meant for all that one eats there. */
export interface KitchenNote {
  facilityId: string
  instructions: string
}

/**
 * What several pages need, or the next visit. What a page asks only for itself, such as the places
 * for a pickup, stays with the page: an answer can't be taken for that to another question.
 */
export interface OrderState {
  /** The last days that were asked for. */
  menus: MenusOfDay[]
  /** The latest first. */
  menuReadings: MenuReading[]
  /** By site. */
  allergens: Record<string, OrderAllergen[]>
  cart?: OrderCart
  /** There was a cart, for a day that is over. */
  hasCartExpired?: boolean
  /** What the back end has made of the cart, maybe of an earlier state of it. */
  draft?: PricedDraft
  /** Orders of which nobody knows yet what becomes of them. */
  openOrders?: SentOrder[]
  placed?: SentOrder
  /** What was written for kitchens when the last dish left the cart: one note for each. */
  kitchenNote?: KitchenNote[]
  orderHistory?: { siteId: string; orders: PlacedOrder[] }
  orderDetails?: OpenedOrder
  pendingOrders?: { facilityId: string; orders: PendingOrder[] }
  tableNumber?: string
  /** The restaurant of the table. */
  tableFacilityId?: string
  /** When the table's code was read, in milliseconds. */
  tableQRScanTime?: number
  /** Why nothing was ordered, until somebody has read it. */
  notice?: CartNotice
  /** A link has just led to another site, and nobody has been told yet. */
  hasSiteChanged: boolean
}

declare module '@/helpers/store/types' {
  interface RootState {
    Order?: OrderState
  }
}
