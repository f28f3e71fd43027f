import { CheckoutNotice } from '@/helpers/orders/CheckoutNotice'
import { OrderNews } from '@/helpers/orders/followOrder'

/** Why the cart could not be ordered as it was, or what has become of an earlier order. */
export const CartNotice = {
  ...OrderNews,
  ...CheckoutNotice,
  /** Some dishes are sold out, and no longer in the cart. */
  SOLD_OUT: 'sold_out',
  /** Something that was chosen with a dish has left the menu. The cart says with which. */
  OPTION_GONE: 'option_gone',
  /** The restaurant takes no orders now. */
  CLOSED: 'closed',
  /** Nobody has time at the chosen time any more. */
  TIME_TAKEN: 'time_taken',
} as const
export type CartNotice = (typeof CartNotice)[keyof typeof CartNotice]
