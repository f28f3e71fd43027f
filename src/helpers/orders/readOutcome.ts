import { getOwn } from '@/helpers/records/getOwn'
import { OrderOutcome } from './OrderOutcome'

const { DRAFT, PAYMENT_AWAITED, PLACED, REFUSED } = OrderOutcome

const outcomes: Record<string, OrderOutcome> = {
  assembled: DRAFT,
  draft: DRAFT,
  'pending payment': PAYMENT_AWAITED,
  'payment processing': PAYMENT_AWAITED,
  requestforpaymentsession: PAYMENT_AWAITED,
  rejected: REFUSED,
  'payment error': REFUSED,
  'cancelled by user': REFUSED,
}

/** What the status of an order means. With any that isn't named here, somebody is at work on it. */
export const readOutcome = (status: string) =>
  getOwn(outcomes, status.trim().toLowerCase()) ?? PLACED
