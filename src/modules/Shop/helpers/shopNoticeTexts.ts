/*
 * Maps what can become of an order to the key of its translated text. Several notices share a
 * text, since the user is told the same in those cases. PLACED has no entry: its text comes from
 * another page.
 */
import { ShopNotice } from '../types/ShopNotice'

export const shopNoticeTexts = {
  [ShopNotice.UNKNOWN]: 'Ref: Outcome is unknown',
  [ShopNotice.MISSING]: 'Ref: Order was cut off',
  [ShopNotice.UNCONFIRMED]: 'Ref: Outcome is unknown',
  [ShopNotice.CANCELLED]: 'Ref: Payment is open',
  [ShopNotice.NOT_SENT]: 'Ref: Order was cut off',
  [ShopNotice.GONE]: 'Ref: Order was cut off',
  [ShopNotice.PAID_IN_VAIN]: 'Ref: Paid in vain',
  [ShopNotice.CHANGED]: 'Ref: Cart has changed',
  [ShopNotice.DEARER]: 'Ref: Price has changed',
  [ShopNotice.NO_ROOM]: 'Ref: No room',
  [ShopNotice.FAILED]: 'Ref: Body',
  [ShopNotice.REFUSED]: 'Ref: Order was turned down',
  [ShopNotice.DECLINED]: 'Ref: Payment was refused',
} as const
