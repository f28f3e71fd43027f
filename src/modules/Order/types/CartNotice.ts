/** Why the cart could not be ordered as it was. */
export const CartNotice = {
  /** Some dishes are sold out, and no longer in the cart. */
  SOLD_OUT: 'sold_out',
  /** It costs more than was shown. */
  DEARER: 'dearer',
  /** The restaurant takes no orders now. */
  CLOSED: 'closed',
  /** Nobody has time at the chosen time any more. */
  TIME_TAKEN: 'time_taken',
  /** The page was closed, or the network gone, before the order had left. */
  CUT_OFF: 'cut_off',
} as const
export type CartNotice = (typeof CartNotice)[keyof typeof CartNotice]
