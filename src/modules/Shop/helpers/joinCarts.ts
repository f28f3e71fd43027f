import type { ShopCart } from '../types/ShopCart'
import { canJoinCart } from './canJoinCart'
import { endPastDays } from './endPastDays'

/** For what was chosen before the device had told of the cart that is there: it joins where it can. */
export const joinCarts = (kept: ShopCart, added: ShopCart): ShopCart => {
  const current = endPastDays(kept)
  const items = added.items.filter(({ menuItem }) => canJoinCart(current, menuItem))
  const counted = current.items.map(item => {
    const same = items.find(({ id }) => id === item.id)
    return same ? { ...item, qty: item.qty + same.qty } : item
  })
  const others = items.filter(({ id }) => !current.items.some(item => item.id === id))
  return { ...current, items: [...counted, ...others] }
}
