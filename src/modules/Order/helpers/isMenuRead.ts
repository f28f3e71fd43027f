import type { OrderMenu } from '../types/OrderMenu'
import type { MenusOfDay } from '../types/OrderState'

/** Whether the restaurant has said so itself, and not only what the device has kept. */
export const isMenuRead = (days: MenusOfDay[], menu: OrderMenu) =>
  days.some(({ readAt, menus }) => readAt !== undefined && menus.includes(menu))
