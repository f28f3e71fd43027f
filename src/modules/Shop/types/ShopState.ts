import type { ShopCart } from './ShopCart'
import type { SentShopOrder, ShopDraftOrder } from './ShopDraftOrder'
import type { ShopMenu } from './ShopMenu'
import type { ShopOrder } from './ShopOrder'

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
  /** Orders of which nobody knows yet what becomes of them. */
  openOrders?: SentShopOrder[]
  placed?: SentShopOrder
}

declare module '@/helpers/store/types' {
  interface RootState {
    Shop?: ShopState
  }
}
