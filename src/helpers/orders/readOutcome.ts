import { getOwn } from '@/helpers/records/getOwn'
import { PaymentWay } from './OpenOrder'
import { OrderOutcome } from './OrderOutcome'

const { DRAFT, PAYMENT_AWAITED, PLACED, DECLINED, CANCELLED, REFUSED, PAID_IN_VAIN } = OrderOutcome

const outcomes: Record<string, OrderOutcome> = {
  assembled: DRAFT,
  draft: DRAFT,
  requestforpaymentsession: DRAFT,
  rejected: REFUSED,
  'payment error': REFUSED,
  'cancelled by user': REFUSED,
  refunded: PAID_IN_VAIN,
  'refund requested': PAID_IN_VAIN,
  'refund failed': PAID_IN_VAIN,
}

const paidOnline: Record<string, OrderOutcome> = {
  ...outcomes,
  'pending payment': DRAFT,
  'payment processing': PAYMENT_AWAITED,
  'payment error': DECLINED,
  'cancelled by user': CANCELLED,
}

/**
 * What the status of an order means. With any that isn't named here, somebody is at work on it. What
 * is only paid when it is picked up is an order, whatever is said of its payment.
 */
export const readOutcome = (status: string, way: PaymentWay) => {
  const name = status.trim().toLowerCase()
  // It may be about either try to pay, and says nothing of the other.
  if (way === PaymentWay.BOTH && name === 'pending payment') return
  return getOwn(way === PaymentWay.LATER ? outcomes : paidOnline, name) ?? PLACED
}
