import type { ShopCartItem } from '../types/ShopCart'
import { getItemPrice } from './getItemPrice'

/** What the menu asks for some lines, before taxes and delivery. */
export const getLinesPrice = (items: ShopCartItem[]) =>
  items.reduce((sum, item) => sum + getItemPrice(item), 0)
