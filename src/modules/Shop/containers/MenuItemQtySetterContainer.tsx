import { MenuItemQtySetter } from '../components/MenuItemQtySetter/MenuItemQtySetter'
import { canJoinCart } from '../helpers/canJoinCart'
import type { ShopCartItem } from '../types/ShopCart'
import type { ShopMenuItem } from '../types/ShopMenu'
import { useCart } from './useCart'

interface MenuItemQtySetterContainerProps {
  menuItem: ShopMenuItem
  /** The line that is counted; without one, all of the dish are. */
  cartItem?: ShopCartItem
  /** On the cart page a line stays, so that it can be counted up again. */
  shouldRemoveFromCartWhenZeroQty?: boolean
  /** It is being ordered. */
  isLocked?: boolean
}

export const MenuItemQtySetterContainer = ({
  menuItem,
  cartItem,
  shouldRemoveFromCartWhenZeroQty = true,
  isLocked,
}: MenuItemQtySetterContainerProps) => {
  const { cart, change } = useCart()
  const cartItems = cart.items.filter(item => item.menuItem.id === menuItem.id)
  const soleLine = menuItem.modifiers.length === 0 ? cartItems[0] : undefined
  return (
    <MenuItemQtySetter
      menuItem={menuItem}
      cartItem={cartItem ?? soleLine}
      cartItems={cartItems}
      shouldRemoveFromCartWhenZeroQty={shouldRemoveFromCartWhenZeroQty}
      disabled={!canJoinCart(cart, menuItem)}
      isLocked={isLocked}
      change={change}
    />
  )
}
