/**
 * Tells two cases apart by number; `Added` is 0 and thus falsy, so compare it by value.
 */
export const PromotionNotificationType = { Added: 0, Removed: 1 } as const
export type PromotionNotificationType =
  (typeof PromotionNotificationType)[keyof typeof PromotionNotificationType]
