import { ShopNotice } from '../types/ShopNotice'

export const shopNoticeTexts = {
  [ShopNotice.UNKNOWN]: 'Ref: Outcome is unknown',
  [ShopNotice.AWAITED]: 'Ref: Payment is checked',
  [ShopNotice.NOT_SENT]: 'Ref: Order was cut off',
  [ShopNotice.PAID_IN_VAIN]: 'Ref: Paid in vain',
  [ShopNotice.CHANGED]: 'Ref: Cart has changed',
  [ShopNotice.DEARER]: 'Ref: Price has changed',
  [ShopNotice.GONE]: 'Ref: Order was cut off',
  [ShopNotice.FAILED]: 'Ref: Body',
  [ShopNotice.REFUSED]: 'Ref: Body',
  [ShopNotice.DECLINED]: 'Ref: Body',
} as const
