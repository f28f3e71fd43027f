/*
 * Ties the notices about a cart to the label keys of their texts, beside a list of label
 * namespaces.
 */
import { CartNotice } from '../types/CartNotice'

export const cartNoticeNamespaces: ('Cart' | 'SuccessOrder' | 'FailOrder')[] = [
  'Cart',
  'SuccessOrder',
  'FailOrder',
]

/**
 * Some notices share a text: MISSING with NOT_SENT, UNKNOWN with UNCONFIRMED, SOLD_OUT with
 * OPTION_GONE. So a key doesn't tell which notice it came from. The const assertion keeps the keys
 * as literal types.
 */
export const cartNoticeTexts = {
  [CartNotice.PLACED]: 'Ref: Order confirmed',
  [CartNotice.DECLINED]: 'Ref: Payment was refused',
  [CartNotice.REFUSED]: 'Ref: Order was turned down',
  [CartNotice.FAILED]: 'Ref: Error in cart validation',
  [CartNotice.CANCELLED]: 'Ref: Payment is open',
  [CartNotice.PAID_IN_VAIN]: 'Ref: Paid in vain',
  [CartNotice.MISSING]: 'Ref: Order was cut off',
  [CartNotice.NOT_SENT]: 'Ref: Order was cut off',
  [CartNotice.UNKNOWN]: 'Ref: Outcome is unknown',
  [CartNotice.UNCONFIRMED]: 'Ref: Outcome is unknown',
  [CartNotice.CHANGED]: 'Ref: Cart has changed',
  [CartNotice.DEARER]: 'Ref: Price has changed',
  [CartNotice.NO_ROOM]: 'Ref: No room',
  [CartNotice.SOLD_OUT]: 'Ref: Product is no more available',
  [CartNotice.OPTION_GONE]: 'Ref: Product is no more available',
  [CartNotice.CLOSED]: 'Ref: Cannot order',
  [CartNotice.TIME_TAKEN]: 'Ref: Time is taken',
} as const
