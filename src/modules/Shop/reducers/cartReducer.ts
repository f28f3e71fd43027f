import { getOwn } from '@/helpers/records/getOwn'
import { calculateCartItemId } from '../helpers/calculateCartItemId'
import { endPastDays } from '../helpers/endPastDays'
import { findSentOrder } from '../helpers/findSentOrder'
import { isSameOrder } from '../helpers/getSubCarts'
import { noCart } from '../helpers/noCart'
import type { CartAction } from '../types/ShopAction'
import type { ChosenOptions, ShopCart, ShopCartItem, SubCartAddress } from '../types/ShopCart'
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
  for (let count = 2; others.some(other => other.id === id); count += 1) id = `${wanted}&${count}`
  return { ...line, id, options }
}

const changeCart = (
  cart: ShopCart,
  action: CartAction,
  isSent: (item: ShopCartItem) => boolean,
): ShopCart => {
  const { items, pickupInfo } = cart
  switch (action.type) {
    case 'CART_ADD_ITEM': {
      const { menuItem, options } = action
      const id = calculateCartItemId(menuItem.id, options)
      // Lines that were counted down to nothing are in nobody's way.
      const others = items.filter(({ qty }) => qty > 0)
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
      return counted.length < items.length ? { ...current, items: counted } : cart
    }
    case 'CART_CLEAR':
      return { ...cart, items: items.filter(isSent) }
    case 'PICKUP_OPTION_SET': {
      const others = pickupInfo.filter(choice => !isSameOrder(choice, action.choice))
      return { ...cart, pickupInfo: [...others, action.choice] }
    }
  }
}

/** What of the cart an action is about; nothing where it is all of it. */
const getTarget = ({ items }: ShopCart, action: CartAction): SubCartAddress | undefined => {
  const find = (lineId: string) => items.find(({ id }) => id === lineId)?.menuItem
  switch (action.type) {
    case 'CART_ADD_ITEM':
      return action.menuItem
    case 'CART_ITEM_REPLACE':
      return find(action.replacedCartItemId)
    case 'CART_ITEM_CHANGE_QTY':
    case 'CART_ITEM_REMOVE':
      return find(action.id)
    case 'PICKUP_OPTION_SET':
      return action.choice
    default:
      action satisfies { type: 'CART_CLEAN' | 'CART_CLEAR' }
      return undefined
  }
}

/** What is on its way to the kitchen stays as it was sent. */
export const cartReducer = (state: ShopState, action: CartAction): ShopState => {
  const { siteId } = action
  const cart = getOwn(state.cart, siteId) ?? noCart
  const target = getTarget(cart, action)
  if (target && findSentOrder(state, target)) return state
  const isSent = ({ menuItem }: ShopCartItem) => findSentOrder(state, menuItem) !== undefined
  const changed = changeCart(cart, action, isSent)
  return changed === cart ? state : { ...state, cart: { ...state.cart, [siteId]: changed } }
}
