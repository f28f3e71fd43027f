import { CheckoutNotice } from '@/helpers/orders/CheckoutNotice'
import { OrderNews } from '@/helpers/orders/followOrder'

/** Why the cart could not be ordered as it was, or what has become of an earlier order. */
export const CartNotice = {
  /** Some dishes are sold out, and no longer in the cart. */
  SOLD_OUT: 'sold_out',
  /** Something that was chosen with a dish has left the menu. The cart says with which. */
  OPTION_GONE: 'option_gone',
  /** It costs more than was shown. */
  DEARER: 'dearer',
  /** Another window has changed it since it was shown. */
  CHANGED: 'changed',
  /** The restaurant takes no orders now. */
  CLOSED: 'closed',
  /** Nobody has time at the chosen time any more. */
  TIME_TAKEN: 'time_taken',
  /** The page was closed, or the network gone, before the order had left. */
  CUT_OFF: OrderNews.NOT_SENT,
  /** Nobody can say yet whether it went through. */
  UNKNOWN: CheckoutNotice.UNKNOWN,
  /** An earlier payment is being checked. */
  AWAITED: CheckoutNotice.AWAITED,
  /** An order was paid, and turned down. */
  PAID_IN_VAIN: OrderNews.PAID_IN_VAIN,
} as const
export type CartNotice = (typeof CartNotice)[keyof typeof CartNotice]
