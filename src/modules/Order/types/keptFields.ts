/*
 * Names the fields of `OrderState` that outlast a visit, with the schema for each, and settles
 * what happens when a kept cart meets another one. What was fetched for display stands apart from
 * the user's own cart, orders and table. Fields such as `menuReadings` and `notice` are not
 * listed.
 */
import { boolean, number, object, picklist, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { recordOf } from '@/helpers/answers/recordOf'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { joinCarts } from '../helpers/cart/joinCarts'
import { OrderAllergen } from './MenuAllergen'
import { MenuType } from './MenuType'
import { OpenedOrder } from './OpenedOrder'
import { OrderCart } from './OrderCart'
import { PricedDraft } from './OrderDraft'
import type { OrderState } from './OrderState'
import { PendingOrder } from './PendingOrder'
import { PlacedOrder } from './PlacedOrder'
import { SentOrder } from './SentOrder'

/**
 * `menus` is checked only as a text here; its dishes are not looked at.
 */
const MenusOfDay = object({
  siteId: string(),
  date: string(),
  menuType: maybe(picklist(Object.values(MenuType))),
  menus: string(),
})

const KitchenNote = object({ facilityId: string(), instructions: string() })

export const keptFields: KeptFields<OrderState> = {
  answers: {
    menus: listOf(MenusOfDay),
    allergens: recordOf(listOf(OrderAllergen)),
    orderHistory: object({ siteId: string(), orders: listOf(PlacedOrder) }),
    orderDetails: OpenedOrder,
    pendingOrders: object({ facilityId: string(), orders: listOf(PendingOrder) }),
  },
  own: {
    cart: OrderCart,
    hasCartExpired: boolean(),
    draft: PricedDraft,
    openOrders: listOf(SentOrder),
    placed: SentOrder,
    kitchenNote: listOf(KitchenNote),
    tableNumber: string(),
    tableFacilityId: string(),
    tableQRScanTime: number(),
  },
  // Needs both carts: where either is absent, the empty result names no field to change.
  join: (kept, { cart: added }) => {
    const { cart, draft } = kept
    if (!cart || !added) return {}
    const joined = joinCarts(cart, added)
    // Compared by identity: if `joinCarts` returned a copy of `added`, the kept draft would come
    // along with it. Otherwise the draft goes with the joined cart, though it may price an earlier
    // state of it.
    return joined === added ? {} : { cart: joined, draft }
  },
}
