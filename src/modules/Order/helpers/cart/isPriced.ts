import type { OrderCart } from '../../types/OrderCart'
import type { PricedDraft } from '../../types/OrderDraft'
import { getCartContent } from './getCartContent'

/** Whether a draft is that of the cart as it is, and not of an earlier state. */
export const isPriced = (cart: OrderCart, draft?: PricedDraft) =>
  draft?.pricedContent === getCartContent(cart)
