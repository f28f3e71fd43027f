import { expect, test } from 'vitest'
import { readOutcome } from './readOutcome'

test.for([
  ['Assembled', 'draft', 'draft'],
  ['RequestForPaymentSession', 'draft', 'draft'],
  ['Pending Payment', 'placed', 'draft'],
  ['Payment Processing', 'placed', 'payment_awaited'],
  ['Payment Error', 'refused', 'declined'],
  ['Cancelled By User', 'refused', 'cancelled'],
  ['Rejected', 'refused', 'refused'],
  ['Refund Requested', 'paid_in_vain', 'paid_in_vain'],
  [' ready for pickup', 'placed', 'placed'],
] as const)(
  'an order that is "%s" is %s, or %s if it was tried online',
  ([status, ...outcomes]) => {
    expect([readOutcome(status, 'later'), readOutcome(status, 'online')]).toEqual(outcomes)
    expect(readOutcome(status, 'both')).toEqual(outcomes[1])
  },
)
