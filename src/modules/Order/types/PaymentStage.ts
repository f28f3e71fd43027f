/** What the payment page has said, as far as it has led back: only the back end knows what is paid. */
export const PaymentStage = {
  OPEN: 'open',
  DONE: 'done',
  FAILED: 'failed',
  /** The user wants to have the cart back. */
  GIVEN_UP: 'given_up',
} as const
export type PaymentStage = (typeof PaymentStage)[keyof typeof PaymentStage]
