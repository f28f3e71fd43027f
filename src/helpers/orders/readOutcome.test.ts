/*
 * Checks how one status reads for each way to pay, with surrounding blanks and capitals ignored.
 */
import { expect, test } from 'vitest'
import { readOutcome } from './readOutcome'

test.for([
  ['Assembled', 'draft', 'draft', 'draft'],
  ['RequestForPaymentSession', 'draft', 'draft', 'draft'],
  ['Pending Payment', 'placed', 'draft', undefined],
  ['Payment Processing', 'placed', 'payment_awaited', 'payment_awaited'],
  ['Payment Error', 'refused', 'declined', 'declined'],
  ['Cancelled By User', 'refused', 'cancelled', 'cancelled'],
  ['Rejected', 'refused', 'refused', 'refused'],
  ['Refund Requested', 'paid_in_vain', 'paid_in_vain', 'paid_in_vain'],
  [' ready for pickup', 'placed', 'placed', 'placed'],
] as const)(
  'an order that is "%s" is %s, if it was tried online %s, and %s if it was tried both ways',
  ([status, ...outcomes]) => {
    const ways = ['later', 'online', 'both'] as const
    // The order of the ways has to match the columns: "Pending Payment" gives placed for later,
    // draft for online, and nothing for both.
    expect(ways.map(way => readOutcome(status, way))).toEqual(outcomes)
  },
)
