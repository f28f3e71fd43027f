import { type InferOutput, nonEmpty, object, pipe, string } from 'valibot'

/** Those that the app acts on. With any other one the order is no draft any more. */
export const SubmissionStatus = {
  DRAFT: 'Draft',
  PAYMENT_AWAITED: 'RequestForPaymentSession',
  SUBMITTED: 'Submitted',
} as const

/** An answer without a status must not pass for one: with it, the order would leave the cart. */
export const StatusAnswer = object({ status: pipe(string(), nonEmpty()) })
export type StatusAnswer = InferOutput<typeof StatusAnswer>
