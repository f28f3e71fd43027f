/*
 * Ties a cart to a menu by restaurant, menu id and day together.
 */
import type { OrderCart } from '../../types/OrderCart'
import type { OrderMenu } from '../../types/OrderMenu'

export const isCartOfMenu = (cart: OrderCart, menu: OrderMenu) =>
  cart.facilityId === menu.facilityId && cart.menuId === menu.id && cart.date === menu.date
