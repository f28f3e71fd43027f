import type { MenusOfDay, OrderState } from '../types/OrderState'
import { repriceCart } from './repriceCart'

/** Enough to go back and forth between two days while the cart belongs to a third. */
const maxDays = 3

const isSameRequest = (a: MenusOfDay, b: MenusOfDay) =>
  a.siteId === b.siteId && a.date === b.date && a.menuType === b.menuType

/**
 * Takes in what the back end offers on a day. Long menus that come again as they were are neither
 * drawn nor kept again: when they were read stands apart.
 */
export const takeInMenus = (state: OrderState, answer: MenusOfDay): OrderState => {
  const known = state.menus.find(day => isSameRequest(day, answer))
  const latest = known?.menus === answer.menus ? known : answer
  const menuReadings = [
    { menus: latest.menus, readAt: Date.now() },
    ...state.menuReadings.filter(({ menus }) => menus !== known?.menus),
  ].slice(0, maxDays)
  if (latest === known) return repriceCart({ ...state, menuReadings }, latest)

  const wasRead = ({ menus }: MenusOfDay) => menuReadings.some(reading => reading.menus === menus)
  const others = state.menus.filter(day => day !== known)
  // What was read long ago goes first.
  const menus = [latest, ...others.filter(wasRead), ...others.filter(day => !wasRead(day))]
  return repriceCart({ ...state, menus: menus.slice(0, maxDays), menuReadings }, latest)
}
