/*
 * Checks how a status and the paid flag become an outcome, each time for an order that needn't be
 * paid online and for one that must. The rows pass through the PlacedOrder schema first.
 */
import { parse } from 'valibot'
import { expect, test } from 'vitest'
import { PlacedOrder } from '../types/PlacedOrder'
import { getOrderOutcome } from './getOrderOutcome'

// The two outcomes differ in one row: "Submitted" and unpaid is placed, unless payment online is
// still awaited.
test.for([
  ['Assembled', false, 'draft', 'draft'],
  ['Rejected', false, 'refused', 'refused'],
  ['Payment Error', false, 'refused', 'refused'],
  ['Cancelled By User', true, 'refused', 'refused'],
  ['Payment Processing', false, 'payment_awaited', 'payment_awaited'],
  ['Submitted', false, 'placed', 'payment_awaited'],
  ['Submitted', true, 'placed', 'placed'],
  ['Preparing', true, 'placed', 'placed'],
] as const)(
  'an order that is "%s", and paid: %s, is %s; when it has to be paid first, it is %s',
  ([status, isPaid, outcome, paidOnline]) => {
    const order = parse(PlacedOrder, { orderId: 5, status, isPaid })
    expect(getOrderOutcome(order, false)).toBe(outcome)
    expect(getOrderOutcome(order, true)).toBe(paidOnline)
  },
)
