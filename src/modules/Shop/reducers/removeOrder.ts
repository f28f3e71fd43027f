import { isSameOrder } from '../helpers/getSubCarts'
import type { ShopCart, SubCartAddress } from '../types/ShopCart'
import type { DraftContent } from '../types/ShopDraftOrder'
import type { ShopState } from '../types/ShopState'

/**
 * What was added to the cart since the order was sent stays there. Where nobody knows any more what
 * was sent, all of it goes: better chosen again than ordered twice.
 */
const takeOut = (cart: ShopCart, address: SubCartAddress, ordered?: DraftContent['items']) => ({
  items: cart.items.flatMap(item => {
    const known = ordered ?? (isSameOrder(item.menuItem, address) ? [item] : [])
    const sent = known.find(({ id }) => id === item.id)
    if (!sent) return [item]
    return item.qty > sent.qty ? [{ ...item, qty: item.qty - sent.qty }] : []
  }),
  pickupInfo: cart.pickupInfo.filter(choice => !isSameOrder(choice, address)),
})

/** Takes an order that has gone through out of the drafts and the cart. */
export const removeOrder = (state: ShopState, address: SubCartAddress): ShopState => {
  const draft = state.draftOrders.find(other => isSameOrder(other, address))
  if (!draft) return state
  // Whoever comes back from the payment has it priced anew, and may pay it after all.
  const ordered = (draft.submitted ?? draft.content)?.items
  return {
    ...state,
    draftOrders: state.draftOrders.filter(other => other !== draft),
    cart: Object.fromEntries(
      Object.entries(state.cart).map(([siteId, cart]) => [siteId, takeOut(cart, address, ordered)]),
    ),
  }
}
