import type { OrderMenu } from '../types/OrderMenu'
import type { OrderState } from '../types/OrderState'
import { readMenus } from './readMenus'

/** Whether the restaurant has said so itself, and not only what the device has kept. */
export const isMenuRead = (state: OrderState | undefined, menu: OrderMenu) =>
  state?.menuReadings.some(({ menus }) => readMenus(menus).includes(menu)) ?? false
