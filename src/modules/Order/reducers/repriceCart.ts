import equal from 'fast-deep-equal'
import { describeChoice } from '../helpers/cart/describeChoice'
import { isCartOfMenu } from '../helpers/cart/isCartOfMenu'
import { getMenuItems } from '../helpers/getMenuItems'
import { readMenus } from '../helpers/readMenus'
import type { MenusOfDay, OrderState } from '../types/OrderState'

/** The back end charges what the menu says now, so the lines of the cart say the same. */
export const repriceCart = (state: OrderState, { siteId, menus }: MenusOfDay): OrderState => {
  const { cart, draft } = state
  const menu = cart && readMenus(menus).find(candidate => isCartOfMenu(cart, candidate))
  if (!menu || cart.siteId !== siteId) return state
  const dishes = getMenuItems(menu)
  const menuPortionItems = cart.menuPortionItems.map(line => {
    const dish = dishes.find(({ menuItemId }) => menuItemId === line.menuItemId)
    return { ...line, ...(dish && describeChoice(dish, line)) }
  })
  if (equal(menuPortionItems, cart.menuPortionItems)) return state
  return {
    ...state,
    cart: { ...cart, menuPortionItems },
    // Its total is that of the old prices.
    draft: draft && { ...draft, pricedContent: '' },
  }
}
