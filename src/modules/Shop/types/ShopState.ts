import type { ShopCart, SubCartAddress } from './ShopCart'
import type { ShopDraftOrder } from './ShopDraftOrder'
import type { ShopMenu } from './ShopMenu'
import type { ShopOrder } from './ShopOrder'

/** An order on its way to the back end: until its outcome is known, nothing changes the cart. */
export interface Submission extends SubCartAddress {
  siteId: string
  paymentOnPickup: boolean
}

export interface ShopState {
  /** Those that were asked for, from today on. */
  menus: ShopMenu[]
  /** How much each facility was looked at, by its id. */
  facilityViews: Record<string, number>
  /** By site. */
  cart: Record<string, ShopCart>
  /** At most one for each menu and day. */
  draftOrders: ShopDraftOrder[]
  /** By site, in the order of the answer. */
  orders: Record<string, ShopOrder[]>
  submission?: Submission
}

declare module '@/helpers/store/types' {
  interface RootState {
    Shop?: ShopState
  }
}
