/** What has become of an order, by the word of the back end. */
export const OrderOutcome = {
  /** Nothing yet: it is priced at most. */
  DRAFT: 'draft',
  /** It waits for an online payment, or for the confirmation of one. */
  PAYMENT_AWAITED: 'payment_awaited',
  PLACED: 'placed',
  /** There is no order, and there won't be one. */
  REFUSED: 'refused',
} as const
export type OrderOutcome = (typeof OrderOutcome)[keyof typeof OrderOutcome]
