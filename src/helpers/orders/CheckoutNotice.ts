/** What a checkout says beside the news of an order: why the cart isn't ordered now. */
export const CheckoutNotice = {
  /** An earlier order may still go through: the page asks whether to order once more. */
  UNCONFIRMED: 'unconfirmed',
  /** Nobody can say whether it went through. */
  UNKNOWN: 'unknown',
  /** Another window has changed the cart since it was shown. */
  CHANGED: 'changed',
  /** It costs more than was shown. */
  DEARER: 'dearer',
  /** Nothing has left: there is no network, or an earlier order was confirmed just then. */
  NOT_SENT: 'not_sent',
  /** The back end has said no. */
  FAILED: 'failed',
  /** The device could not keep that something is being paid. */
  NO_ROOM: 'no_room',
} as const
export type CheckoutNotice = (typeof CheckoutNotice)[keyof typeof CheckoutNotice]
