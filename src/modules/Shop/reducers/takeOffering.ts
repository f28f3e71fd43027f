import equal from 'fast-deep-equal'
import { formatDay } from '@/helpers/dates/formatDay'
import { endPastDays } from '../helpers/endPastDays'
import { toShopMenus } from '../helpers/toShopMenus'
import type { FacilityMenu } from '../types/FacilityMenu'
import type { ShopCart } from '../types/ShopCart'
import type { ShopMenu, ShopMenuItem } from '../types/ShopMenu'
import type { ShopState } from '../types/ShopState'

interface Offering {
  facilityId: string
  menuDate: string
  menus: FacilityMenu[]
}

/** The lines as they are offered now: with another price, from another menu, or not at all. */
const updateCart = (cart: ShopCart, offered: ShopMenu[], isAffected: IsAffected): ShopCart => {
  const news = new Map(offered.flatMap(({ items }) => items).map(item => [item.id, item]))
  const update = (menuItem: ShopMenuItem) =>
    news.get(menuItem.id) ?? (isAffected(menuItem) ? { ...menuItem, isOrderable: false } : menuItem)
  const current = endPastDays(cart)
  const today = formatDay(new Date())
  return {
    ...current,
    items: current.items.map(item => ({ ...item, menuItem: update(item.menuItem) })),
    pickupInfo: cart.pickupInfo.filter(({ strDate }) => strDate >= today),
  }
}

type IsAffected = (offer: { facilityId: string; strDate: string }) => boolean

/** What stays as it was is neither drawn nor kept again. */
const change = <Value>(before: Value, after: Value) => (equal(before, after) ? before : after)

/** Takes in what a facility offers on a day. What belongs to past days goes, also from the carts. */
export const takeOffering = (
  state: ShopState,
  { facilityId, menuDate, menus }: Offering,
): ShopState => {
  const today = formatDay(new Date())
  const isAffected: IsAffected = offer =>
    offer.facilityId === facilityId && offer.strDate === menuDate
  const isCurrent = ({ strDate }: { strDate: string }) => strDate >= today
  const offered = toShopMenus(menus, { facilityId, strDate: menuDate })
  const others = state.menus.filter(menu => isCurrent(menu) && !isAffected(menu))
  const cart = Object.fromEntries(
    Object.entries(state.cart).map(([siteId, cart]) => [
      siteId,
      updateCart(cart, offered, isAffected),
    ]),
  )
  return {
    ...state,
    menus: change(state.menus, [...others, ...offered]),
    cart: change(state.cart, cart),
    draftOrders: change(state.draftOrders, state.draftOrders.filter(isCurrent)),
  }
}
