/*
 * One shared value for a cart with nothing in it.
 */
import type { ShopCart } from '../types/ShopCart'

export const noCart: ShopCart = { items: [], pickupInfo: [] }
