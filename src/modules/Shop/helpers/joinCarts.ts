/*
 * Merges a cart into one that is kept: equal lines add up, new ones go to the end, and a pickup
 * already chosen wins.
 */
import type { ShopCart } from '../types/ShopCart'
import { canJoinCart } from './canJoinCart'
import { endPastDays } from './endPastDays'
import { isSameOrder } from './getSubCarts'

/** For what comes to a cart that is there: it joins where it can. */
export const joinCarts = (kept: ShopCart, added: ShopCart): ShopCart => {
  // Past days have to go first: canJoinCart compares with a line that is left, and yesterday's
  // dish would keep today's out.
  const current = endPastDays(kept)
  const items = added.items.filter(({ menuItem }) => canJoinCart(current, menuItem))
  const counted = current.items.map(item => {
    const same = items.find(({ id }) => id === item.id)
    return same ? { ...item, qty: item.qty + same.qty } : item
  })
  const others = items.filter(({ id }) => !current.items.some(item => item.id === id))
  const pickupInfo = [
    ...current.pickupInfo,
    ...added.pickupInfo.filter(
      choice => !current.pickupInfo.some(known => isSameOrder(known, choice)),
    ),
  ]
  return { ...current, items: [...counted, ...others], pickupInfo }
}
