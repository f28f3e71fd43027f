import type { ShopCart } from '../types/ShopCart'
import type { ShopMenuItem } from '../types/ShopMenu'

/** A cart takes what one facility offers for one meal of one day. */
export const canJoinCart = ({ items: [first] }: ShopCart, menuItem: ShopMenuItem) =>
  !first ||
  (first.menuItem.facilityId === menuItem.facilityId &&
    first.menuItem.moment === menuItem.moment &&
    first.menuItem.strDate === menuItem.strDate)
