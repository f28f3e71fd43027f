/*
 * Sums the units of cart lines; no lines make 0.
 */
import type { OrderCartItem } from '../../types/OrderCart'

export const getMenuItemQuantity = (lines: Pick<OrderCartItem, 'quantity'>[]) =>
  lines.reduce((sum, { quantity }) => sum + quantity, 0)
