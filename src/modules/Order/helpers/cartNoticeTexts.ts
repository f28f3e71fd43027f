import { CartNotice } from '../types/CartNotice'

export const cartNoticeTexts = {
  [CartNotice.SOLD_OUT]: 'Ref: Product is no more available',
  [CartNotice.DEARER]: 'Ref: Price has changed',
  [CartNotice.CLOSED]: 'Ref: Cannot order',
  [CartNotice.TIME_TAKEN]: 'Ref: Time is taken',
  [CartNotice.CUT_OFF]: 'Ref: Order was cut off',
} as const
