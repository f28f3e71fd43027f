import { formatDay } from '@/helpers/dates/formatDay'
import { store } from '@/helpers/store/store'
import { pagePaths } from './config'

/** The way to the cart, with the number of things in it as long as they can still be ordered here. */
const getCartButtonInfo = () => {
  const { Core, Order } = store.getState()
  const cart = Order?.cart
  const isCurrent =
    cart && cart.siteId === Core.context.site?.id && cart.date >= formatDay(new Date())
  return {
    linkTo: pagePaths.Cart,
    itemsCount: isCurrent
      ? cart.menuPortionItems.reduce((sum, { quantity }) => sum + quantity, 0)
      : undefined,
  }
}

export const api = { getCartButtonInfo }
