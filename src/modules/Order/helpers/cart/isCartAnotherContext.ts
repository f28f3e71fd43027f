import type { OrderCart } from '../../types/OrderCart'
import type { OrderMenu } from '../../types/OrderMenu'
import type { OrderMenuItem } from '../../types/OrderMenuItem'
import { isCartOfMenu } from './isCartOfMenu'

interface Context {
  siteId: string
  menu: OrderMenu
  menuItem: OrderMenuItem
}

/** One order is cooked by one restaurant, from one menu, for one meal: no other dish can join it. */
export const isCartAnotherContext = (cart: OrderCart, { siteId, menu, menuItem }: Context) =>
  cart.siteId !== siteId || !isCartOfMenu(cart, menu) || cart.moment !== menuItem.mealName
