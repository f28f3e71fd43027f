import type { OrderState } from '../types/OrderState'

export interface MenuAddress {
  siteId: string
  facilityId: string
  menuId: number
  date: string
}

/** Of a menu that came more than once, the latest. */
export const findMenu = (
  days: OrderState['menus'],
  { siteId, facilityId, menuId, date }: MenuAddress,
) =>
  days
    .filter(day => day.siteId === siteId && day.date === date)
    .flatMap(({ menus }) => menus)
    .find(menu => menu.id === menuId && menu.facilityId === facilityId)
