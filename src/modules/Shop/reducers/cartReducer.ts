/*
 * Works out the next cart of one site from an action and puts it back into the shop state. The
 * cart is found by the action's site id, or begins as `noCart`, and is then changed by the
 * action's type. A change that gives back the very same cart object leaves the whole state object
 * as it was, so nobody who compares references sees a change.
 */
import { getOwn } from '@/helpers/records/getOwn'
import { calculateCartItemId } from '../helpers/calculateCartItemId'
import { endPastDays } from '../helpers/endPastDays'
import { isSameOrder } from '../helpers/getSubCarts'
import { noCart } from '../helpers/noCart'
import type { CartAction } from '../types/ShopAction'
import type { ChosenOptions, ShopCart, ShopCartItem } from '../types/ShopCart'
import type { ShopState } from '../types/ShopState'

/** Two lines may come to the same choice: each keeps an id of its own. */
const replaceOptions = (
  items: ShopCartItem[],
  line: ShopCartItem,
  options: ChosenOptions,
): ShopCartItem => {
  const others = items.filter(item => item !== line)
  const wanted = calculateCartItemId(line.menuItem.id, options)
  let id = wanted
  // With `coffee&&1=1` taken by another line, the id becomes `coffee&&1=1&2`, then `&3` and so on,
  // so that actions which find a line by its id still hit only one.
  for (let count = 2; others.some(other => other.id === id); count += 1) id = `${wanted}&${count}`
  return { ...line, id, options }
}

const changeCart = (cart: ShopCart, action: CartAction): ShopCart => {
  const { items, pickupInfo } = cart
  switch (action.type) {
    case 'CART_ADD_ITEM': {
      const { menuItem, options } = action
      const id = calculateCartItemId(menuItem.id, options)
      // Lines that were counted down to nothing are in nobody's way.
      const others = items.filter(({ qty }) => qty > 0)
      // A choice that is in the cart already isn't counted up: the same cart goes back, and its
      // quantity stays.
      if (others.some(item => item.id === id)) return cart
      const line = { id, menuItem, options, qty: 1 }
      return { ...cart, items: [...others, line], hasEnded: undefined }
    }
    case 'CART_ITEM_CHANGE_QTY':
      return {
        ...cart,
        items: items.map(item => (item.id === action.id ? { ...item, qty: action.qty } : item)),
      }
    case 'CART_ITEM_REPLACE':
      return {
        ...cart,
        items: items.map(item =>
          item.id === action.replacedCartItemId
            ? replaceOptions(items, item, action.replacementOptions)
            : item,
        ),
      }
    case 'CART_ITEM_REMOVE':
      return { ...cart, items: items.filter(({ id }) => id !== action.id) }
    case 'CART_CLEAN': {
      const current = endPastDays(cart)
      const counted = current.items.filter(({ qty }) => qty > 0)
      // Compared with the lines from before both steps, so that a line of a past day counts as
      // well as one with a quantity of 0.
      return counted.length < items.length ? { ...current, items: counted } : cart
    }
    case 'CART_CLEAR':
      return { ...cart, items: [] }
    case 'PICKUP_OPTION_SET': {
      const others = pickupInfo.filter(choice => !isSameOrder(choice, action.choice))
      return { ...cart, pickupInfo: [...others, action.choice] }
    }
  }
}

export const cartReducer = (state: ShopState, action: CartAction): ShopState => {
  const { siteId } = action
  const cart = getOwn(state.cart, siteId) ?? noCart
  const changed = changeCart(cart, action)
  return changed === cart ? state : { ...state, cart: { ...state.cart, [siteId]: changed } }
}
