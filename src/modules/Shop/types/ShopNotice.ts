import { CheckoutNotice } from '@/helpers/orders/CheckoutNotice'
import { OrderNews } from '@/helpers/orders/followOrder'

/** What there is to tell of an order, or why there is none. */
export const ShopNotice = {
  ...OrderNews,
  ...CheckoutNotice,
  /** Another window has changed the cart since it was shown. */
  CHANGED: 'changed',
  /** It costs more than was shown. */
  DEARER: 'dearer',
  /** Something has left the menu, or its day is over. The cart says what. */
  GONE: 'gone',
} as const
export type ShopNotice = (typeof ShopNotice)[keyof typeof ShopNotice]
