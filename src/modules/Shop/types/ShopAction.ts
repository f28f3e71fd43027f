import type { OrdersAction } from '@/helpers/orders/createOrdersReducer'
import type { FacilityMenu } from './FacilityMenu'
import type { ChosenOptions, ShopPickupChoice, SubCart, SubCartAddress } from './ShopCart'
import type { DraftAnswer, SentShopOrder } from './ShopDraftOrder'
import type { ShopMenuItem } from './ShopMenu'
import type { ShopOrder } from './ShopOrder'

/** What changes the cart of a site. */
export type CartChange =
  | { type: 'CART_ADD_ITEM'; menuItem: ShopMenuItem; options: ChosenOptions }
  | { type: 'CART_ITEM_CHANGE_QTY'; id: string; qty: number }
  | { type: 'CART_ITEM_REPLACE'; replacedCartItemId: string; replacementOptions: ChosenOptions }
  | { type: 'CART_ITEM_REMOVE'; id: string }
  /** Takes out what can't be ordered any more, or all of it. */
  | { type: 'CART_CLEAN' | 'CART_CLEAR' }
  | { type: 'PICKUP_OPTION_SET'; choice: ShopPickupChoice }

export type CartAction = CartChange & { siteId: string }

export type ShopAction =
  | CartAction
  | { type: 'PRODUCTS_SUCCESS_ALL'; facilityId: string; menuDate: string; menus: FacilityMenu[] }
  | { type: 'OFFERING_VIEWED'; facilityId: string; val: number }
  | ({ type: 'ORDER_DRAFT_POSTING'; submissionTrackingId: string } & SubCartAddress)
  /** `Order` has an action of this name, too, without a `subCart`. */
  | { type: 'ORDER_DRAFT_PERSISTED'; answer: DraftAnswer; subCart: SubCart }
  | OrdersAction<SentShopOrder>
  | { type: 'ORDERS_RETURNED'; siteId: string; orders: ShopOrder[] }

declare module '@/helpers/store/types' {
  interface Actions {
    Shop: ShopAction
  }
}
