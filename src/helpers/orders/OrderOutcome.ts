/** What has become of an order, by the word of the back end. */
export const OrderOutcome = {
  /** Nothing yet: it is priced at most, or waits for somebody to pay. */
  DRAFT: 'draft',
  /** A payment is being checked. */
  PAYMENT_AWAITED: 'payment_awaited',
  PLACED: 'placed',
  /** Its card was refused. On the page that has refused it, it can still be paid. */
  DECLINED: 'declined',
  /** Its payment was called off, and nothing can be made of it any more. */
  CANCELLED: 'cancelled',
  /** There is no order, and there won't be one. */
  REFUSED: 'refused',
  /** The same, though somebody has paid for it. */
  PAID_IN_VAIN: 'paid_in_vain',
} as const
export type OrderOutcome = (typeof OrderOutcome)[keyof typeof OrderOutcome]
