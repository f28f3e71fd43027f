/*
 * Says which parts of the shop's state are kept and with which schema each is read back. What the
 * back end answered stands apart from what the user made here, and join merges carts from another
 * state into the kept ones.
 */
import { number } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { recordOf } from '@/helpers/answers/recordOf'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { getOwn } from '@/helpers/records/getOwn'
import { joinCarts } from '../helpers/joinCarts'
import { noCart } from '../helpers/noCart'
import { ShopCart } from './ShopCart'
import { SentShopOrder, ShopDraftOrder } from './ShopDraftOrder'
import { ShopMenu } from './ShopMenu'
import { ShopOrder } from './ShopOrder'
import type { ShopState } from './ShopState'

export const keptFields: KeptFields<ShopState> = {
  answers: { menus: listOf(ShopMenu), orders: recordOf(listOf(ShopOrder)) },
  own: {
    facilityViews: recordOf(number()),
    cart: recordOf(ShopCart),
    draftOrders: listOf(ShopDraftOrder),
    openOrders: listOf(SentShopOrder),
    placed: SentShopOrder,
  },
  // Of the added state only the cart is read; the draft orders handed back are the kept ones.
  join: (kept, { cart: added }) => {
    if (!added) return {}
    // A site that has no kept cart yet starts from noCart, so its added cart goes through
    // joinCarts too.
    const joined = Object.entries(added).map(([siteId, cart]) => [
      siteId,
      joinCarts(getOwn(kept.cart, siteId) ?? noCart, cart),
    ])
    const { draftOrders } = kept
    // Sites without an added cart keep theirs, as the joined ones are spread last.
    return { cart: { ...kept.cart, ...Object.fromEntries(joined) }, draftOrders }
  },
}
