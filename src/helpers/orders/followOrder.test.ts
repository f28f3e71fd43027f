import { expect, test } from 'vitest'
import { followOrder, type OrderEvent } from './followOrder'
import type { OrderStatus } from './OpenOrder'

/** What is heard of an order, the status that follows ("over" for none), what the cart does, and what is told. */
const steps: [
  status: OrderStatus,
  event: OrderEvent,
  next: OrderStatus | 'over',
  change?: string,
  news?: string,
][] = [
  ['unknown', 'placed', 'over', 'takeOut', 'placed'],
  ['unknown', 'refused', 'over', 'renew', 'refused'],
  // It may arrive late: the next try goes out under the same ids.
  ['unknown', 'draft', 'failed', undefined, 'missing'],
  ['failed', 'draft', 'failed'],
  ['failed', 'placed', 'over', 'takeOut', 'placed'],
  ['failed', 'refused', 'over', 'renew'],

  ['unpaid', 'draft', 'unpaid'],
  ['unpaid', 'placed', 'over', 'takeOut', 'placed'],
  ['unpaid', 'cancelled', 'over', 'renew', 'cancelled'],
  ['unpaid', 'payment_awaited', 'paid', 'takeOut'],
  // A refused card is told once, and may still be replaced on the page that has refused it.
  ['unpaid', 'declined', 'failed', 'renew', 'declined'],
  ['failed', 'declined', 'failed'],
  ['failed', 'payment_awaited', 'paid', 'takeOut'],

  // "Not yet" is not "no".
  ['paid', 'draft', 'paid'],
  ['paid', 'payment_awaited', 'paid'],
  ['paid', 'placed', 'over', undefined, 'placed'],
  ['paid', 'declined', 'failed', 'putBack', 'declined'],
  ['paid', 'refused', 'over', 'putBack', 'refused'],
  ['paid', 'paid_in_vain', 'over', 'putBack', 'paid_in_vain'],

  ['paid', 'repeated', 'repeated', 'putBack'],
  ['unknown', 'repeated', 'repeated'],
  ['repeated', 'draft', 'replaced'],
  ['replaced', 'placed', 'over', undefined, 'placed'],
  ['repeated', 'payment_awaited', 'repeated'],
  ['repeated', 'placed', 'over', undefined, 'placed'],
  ['repeated', 'declined', 'failed'],
  ['repeated', 'cancelled', 'over'],
  ['repeated', 'paid_in_vain', 'over', undefined, 'paid_in_vain'],
]

test.for(steps)('%s, "%s": %s %s %s', ([status, event, next, change, news]) => {
  const step = followOrder({ status, way: 'later' }, event)
  expect(step).toEqual({ status: next === 'over' ? undefined : next, change, news })
})

test('what was sent to be paid online is unpaid until somebody says more', () => {
  const order = { status: 'unknown', way: 'online' } as const
  expect(followOrder(order, 'draft')).toEqual({ status: 'unpaid' })
  expect(followOrder({ ...order, isLocked: true }, 'draft')).toEqual({ status: 'unknown' })
})
