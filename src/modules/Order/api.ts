import { store } from '@/helpers/store/store'
import { pagePaths } from './config'
import { getMenuItemQuantity } from './helpers/cart/getMenuItemQuantity'
import { isCartCurrent } from './helpers/cart/isCartCurrent'

/** The way to the cart, with the number of things in it as long as they can still be ordered here. */
const getCartButtonInfo = () => {
  const { Core, Order } = store.getState()
  const cart = Order?.cart
  const isCurrent = cart && isCartCurrent(cart, Core.context.site?.id)
  return {
    linkTo: pagePaths.Cart,
    itemsCount: isCurrent ? getMenuItemQuantity(cart.menuPortionItems) : undefined,
  }
}

export const api = { getCartButtonInfo }
