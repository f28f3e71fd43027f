import type { ShopCart } from '../types/ShopCart'
import type { ShopMenuItem } from '../types/ShopMenu'

/** A cart takes what one facility offers for one meal of one day. */
export const canJoinCart = ({ items }: ShopCart, menuItem: ShopMenuItem) => {
  const first = items.find(({ qty }) => qty > 0)?.menuItem
  return (
    !first ||
    (first.facilityId === menuItem.facilityId &&
      first.moment === menuItem.moment &&
      first.strDate === menuItem.strDate)
  )
}
