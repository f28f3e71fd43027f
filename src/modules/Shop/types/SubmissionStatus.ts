import { type InferOutput, object } from 'valibot'
import { text } from '@/helpers/answers/text'

/** Those that the app acts on. With any other one the order is no draft any more. */
export const SubmissionStatus = {
  DRAFT: 'Draft',
  PAYMENT_AWAITED: 'RequestForPaymentSession',
  SUBMITTED: 'Submitted',
} as const

export const StatusAnswer = object({ status: text })
export type StatusAnswer = InferOutput<typeof StatusAnswer>
