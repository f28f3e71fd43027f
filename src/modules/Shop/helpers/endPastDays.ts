import { formatDay } from '@/helpers/dates/formatDay'
import type { ShopCart } from '../types/ShopCart'

/** The dishes of a day go with it. A cart that is empty for that remembers why. */
export const endPastDays = (cart: ShopCart): ShopCart => {
  const today = formatDay(new Date())
  const items = cart.items.filter(({ menuItem }) => menuItem.strDate >= today)
  if (items.length === cart.items.length) return cart
  const hasEnded = items.length === 0 && cart.items.some(({ qty }) => qty > 0)
  return { ...cart, items, hasEnded }
}
