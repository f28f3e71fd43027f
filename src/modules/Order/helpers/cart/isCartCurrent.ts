import { formatDay } from '@/helpers/dates/formatDay'
import type { OrderCart } from '../../types/OrderCart'

/** Whether a cart can still be ordered where the user is now. */
export const isCartCurrent = (cart: OrderCart, siteId?: string) =>
  cart.siteId === siteId && cart.date >= formatDay(new Date())
