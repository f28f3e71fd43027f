import { CheckoutNotice } from '@/helpers/orders/CheckoutNotice'
import { OrderNews } from '@/helpers/orders/followOrder'

/** What there is to tell of an order, or why there is none. */
export const ShopNotice = {
  ...OrderNews,
  ...CheckoutNotice,
  /** Something has left the menu, or its time has passed. The cart says what. */
  GONE: 'gone',
} as const
export type ShopNotice = (typeof ShopNotice)[keyof typeof ShopNotice]
