import { formatDay } from '@/helpers/dates/formatDay'
import { getOwn } from '@/helpers/records/getOwn'
import { calculateCartItemId } from '../helpers/calculateCartItemId'
import { isSameOrder } from '../helpers/getSubCarts'
import type { CartAction } from '../types/ShopAction'
import type { ChosenOptions, ShopCart, ShopCartItem } from '../types/ShopCart'
import type { ShopMenu } from '../types/ShopMenu'
import type { ShopState } from '../types/ShopState'

const emptyCart: ShopCart = { items: [], pickupInfo: [] }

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

/** False where the facility has another menu now. Without any word of it, the line stays. */
const isOffered = ({ menuItem }: ShopCartItem, menus: ShopMenu[]) => {
  const current = menus.filter(
    ({ facilityId, strDate }) => facilityId === menuItem.facilityId && strDate === menuItem.strDate,
  )
  return current.length === 0 || current.some(({ menuId }) => menuId === menuItem.menuId)
}

const changeCart = (cart: ShopCart, action: CartAction, menus: ShopMenu[]): ShopCart => {
  const { items, pickupInfo } = cart
  switch (action.type) {
    case 'CART_ADD_ITEM': {
      const { menuItem, options } = action
      const id = calculateCartItemId(menuItem.id, options)
      // Lines that were counted down to nothing are in nobody's way.
      const others = items.filter(({ qty }) => qty > 0)
      if (others.some(item => item.id === id)) return cart
      return { ...cart, items: [...others, { id, menuItem, options, qty: 1 }] }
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
      const today = formatDay(new Date())
      const kept = items.filter(
        item => item.qty > 0 && item.menuItem.strDate >= today && isOffered(item, menus),
      )
      return kept.length < items.length ? { ...cart, items: kept } : cart
    }
    case 'CART_CLEAR':
      return { ...cart, items: [] }
    case 'PICKUP_OPTION_SET': {
      const others = pickupInfo.filter(choice => !isSameOrder(choice, action.choice))
      return { ...cart, pickupInfo: [...others, action.choice] }
    }
  }
}

/** While an order is on its way, the cart stays as it was sent. */
export const cartReducer = (state: ShopState, action: CartAction): ShopState => {
  const { siteId } = action
  if (state.submission?.siteId === siteId) return state
  const cart = getOwn(state.cart, siteId) ?? emptyCart
  const changed = changeCart(cart, action, state.menus)
  return changed === cart ? state : { ...state, cart: { ...state.cart, [siteId]: changed } }
}
