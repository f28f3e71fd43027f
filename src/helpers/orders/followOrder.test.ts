import { expect, test } from 'vitest'
import { followOrder } from './followOrder'
import type { OrderStatus } from './OpenOrder'
import type { OrderOutcome } from './OrderOutcome'

/** What is heard of an order, the status that follows ("over" for none), what it is for the cart, and what is told. */
const steps: [
  status: OrderStatus,
  outcome: OrderOutcome,
  next: OrderStatus | 'over',
  ending?: OrderOutcome,
  news?: string,
][] = [
  ['sent', 'placed', 'over', 'placed', 'placed'],
  ['sent', 'refused', 'over', 'refused', 'refused'],
  // It may arrive late: the next try goes out under the same ids.
  ['sent', 'draft', 'failed', undefined, 'missing'],
  ['failed', 'draft', 'failed'],
  ['failed', 'placed', 'over', 'placed', 'placed'],
  ['failed', 'refused', 'over', 'refused'],

  ['unpaid', 'draft', 'unpaid'],
  ['unpaid', 'placed', 'over', 'placed', 'placed'],
  ['unpaid', 'cancelled', 'over', 'cancelled', 'cancelled'],
  ['unpaid', 'payment_awaited', 'paid', 'payment_awaited'],
  // A refused card is told once, and may still be replaced on the page that has refused it.
  ['unpaid', 'declined', 'failed', 'declined', 'declined'],
  ['failed', 'declined', 'failed'],
  ['failed', 'payment_awaited', 'paid', 'payment_awaited'],

  // "Not yet" is not "no".
  ['paid', 'draft', 'paid'],
  ['paid', 'payment_awaited', 'paid'],
  ['paid', 'declined', 'failed', 'declined', 'declined'],
  ['paid', 'paid_in_vain', 'over', 'paid_in_vain', 'paid_in_vain'],
]

test.for(steps)('%s, "%s": %s %s %s', ([status, outcome, next, ending, news]) => {
  const order = { trackingId: 'cart', siteId: 'campus', date: '2027-01-02', way: 'online' } as const
  const step = followOrder({ ...order, status }, outcome)
  expect(step).toEqual({
    order: next === 'over' ? undefined : { ...order, status: next },
    ending,
    news,
  })
})
