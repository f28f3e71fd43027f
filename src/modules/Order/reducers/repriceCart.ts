import equal from 'fast-deep-equal'
import { describeChoice } from '../helpers/cart/describeChoice'
import { getSentOrder } from '../helpers/cart/getSentOrder'
import { isCartOfMenu } from '../helpers/cart/isCartOfMenu'
import { getMenuItems } from '../helpers/getMenuItems'
import { readMenus } from '../helpers/readMenus'
import type { MenusOfDay, OrderState } from '../types/OrderState'

/** The back end charges what the menu says now, so the lines of the cart say the same. */
export const repriceCart = (state: OrderState, { siteId, menus }: MenusOfDay): OrderState => {
  const { cart, draft } = state
  const menu = cart && readMenus(menus).find(candidate => isCartOfMenu(cart, candidate))
  const sent = getSentOrder(state)
  // What is on its way to the kitchen stays as it was sent; what is about to leave does so as it is now.
  if (!menu || cart.siteId !== siteId || (sent && !sent.isChecked)) return state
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
