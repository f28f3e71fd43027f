import { CartNotice } from '../types/CartNotice'

export const cartNoticeTexts = {
  [CartNotice.SOLD_OUT]: 'Ref: Product is no more available',
  [CartNotice.OPTION_GONE]: 'Ref: Product is no more available',
  [CartNotice.DEARER]: 'Ref: Price has changed',
  [CartNotice.CHANGED]: 'Ref: Cart has changed',
  [CartNotice.CLOSED]: 'Ref: Cannot order',
  [CartNotice.TIME_TAKEN]: 'Ref: Time is taken',
  [CartNotice.CUT_OFF]: 'Ref: Order was cut off',
  [CartNotice.UNKNOWN]: 'Ref: Outcome is unknown',
  [CartNotice.AWAITED]: 'Ref: Payment is checked',
  [CartNotice.PAID_IN_VAIN]: 'Ref: Paid in vain',
} as const
