import equal from 'fast-deep-equal'
import { formatDay } from '@/helpers/dates/formatDay'
import { toShopMenus } from '../helpers/toShopMenus'
import type { FacilityMenu } from '../types/FacilityMenu'
import type { ShopCart } from '../types/ShopCart'
import type { ShopMenu } from '../types/ShopMenu'
import type { ShopState } from '../types/ShopState'

interface Offering {
  facilityId: string
  menuDate: string
  menus: FacilityMenu[]
}

/** The lines as they are offered now: with another price, or from another menu. */
const updateCart = (cart: ShopCart, offered: ShopMenu[], today: string): ShopCart => {
  const news = new Map(offered.flatMap(({ items }) => items).map(item => [item.id, item]))
  return {
    items: cart.items
      .filter(({ menuItem }) => menuItem.strDate >= today)
      .map(item => ({ ...item, menuItem: news.get(item.menuItem.id) ?? item.menuItem })),
    pickupInfo: cart.pickupInfo.filter(({ strDate }) => strDate >= today),
  }
}

/** What stays as it was is neither drawn nor kept again. */
const change = <Value>(before: Value, after: Value) => (equal(before, after) ? before : after)

/** Takes in what a facility offers on a day. What belongs to past days goes, also from the carts. */
export const takeOffering = (
  state: ShopState,
  { facilityId, menuDate, menus }: Offering,
): ShopState => {
  const today = formatDay(new Date())
  const isCurrent = ({ strDate }: { strDate: string }) => strDate >= today
  const offered = toShopMenus(menus, { facilityId, strDate: menuDate })
  const others = state.menus.filter(
    menu => isCurrent(menu) && !(menu.facilityId === facilityId && menu.strDate === menuDate),
  )
  const cart = Object.fromEntries(
    Object.entries(state.cart).map(([siteId, cart]) => [siteId, updateCart(cart, offered, today)]),
  )
  return {
    ...state,
    menus: change(state.menus, [...others, ...offered]),
    cart: change(state.cart, cart),
    draftOrders: change(state.draftOrders, state.draftOrders.filter(isCurrent)),
  }
}
