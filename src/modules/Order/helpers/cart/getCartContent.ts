import type { OrderCart } from '../../types/OrderCart'
import { mapCartToPostDraftOrderRequest } from '../mapCartToPostDraftOrderRequest'
import { getPricedContent } from './getPricedContent'

/** What the cart would be priced as now. */
export const getCartContent = (cart: OrderCart) =>
  getPricedContent(mapCartToPostDraftOrderRequest(cart, { theme: [] }))
