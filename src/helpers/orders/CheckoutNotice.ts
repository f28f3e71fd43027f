/** What a checkout says beside the news of an order. */
export const CheckoutNotice = {
  /** Nobody can say whether an order went through. */
  UNKNOWN: 'unknown',
  /** A payment is being checked: until it is known, nothing else is ordered. */
  AWAITED: 'awaited',
  /** The back end has said no. */
  FAILED: 'failed',
  /** The device could not keep that something is being paid. */
  NO_ROOM: 'no_room',
} as const
export type CheckoutNotice = (typeof CheckoutNotice)[keyof typeof CheckoutNotice]
