/** Why the cart could not be ordered as it was. */
export const CartNotice = {
  /** Some dishes are sold out, and no longer in the cart. */
  SOLD_OUT: 'sold_out',
  /** It costs more than was shown. */
  DEARER: 'dearer',
  /** The restaurant takes no orders now. */
  CLOSED: 'closed',
} as const
export type CartNotice = (typeof CartNotice)[keyof typeof CartNotice]
