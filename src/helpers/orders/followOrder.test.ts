import { expect, test } from 'vitest'
import { followOrder, type OrderEvent } from './followOrder'
import type { OpenOrder } from './OpenOrder'

type Change = Partial<OpenOrder>

const isGivenUp = true
const isDeclined = true
const isChecked = true
const declined: Change = { stage: 'unpaid', isGivenUp, isDeclined }

/** What is heard of an order in a state, the state that follows ("over" for none), and what is told. */
const steps: [state: Change, event: OrderEvent, next: Change | 'over', news?: string][] = [
  [{ stage: 'sent' }, 'placed', 'over', 'placed'],
  [{ stage: 'sent' }, 'refused', 'over', 'refused'],
  // It may arrive late: the next try goes out under the same ids.
  [{ stage: 'sent' }, 'draft', { stage: 'sent', isGivenUp }, 'not_sent'],
  [{ stage: 'sent', isGivenUp }, 'draft', { stage: 'sent', isGivenUp }],
  [{ stage: 'sent', isGivenUp }, 'placed', 'over', 'placed'],

  [{ stage: 'paying' }, 'draft', { stage: 'paying' }],
  [{ stage: 'paying' }, 'placed', 'over', 'placed'],
  [{ stage: 'paying' }, 'cancel', { stage: 'unpaid' }],
  [{ stage: 'paying' }, 'cancelled', { stage: 'cancelled' }],
  [{ stage: 'paying' }, 'complete', { stage: 'paid' }],
  [{ stage: 'paying' }, 'payment_awaited', { stage: 'processing' }],
  [{ stage: 'processing' }, 'draft', { stage: 'paying' }],

  // A refused card is told once, by whoever says it first, and not to somebody who pays again.
  [{ stage: 'paying' }, 'error', declined, 'declined'],
  [{ stage: 'paying' }, 'declined', declined, 'declined'],
  [declined, 'declined', declined],
  [declined, 'error', declined],
  [{ stage: 'paying', isDeclined }, 'declined', { stage: 'paying', isDeclined }],
  [{ stage: 'paying', isChecked }, 'declined', { ...declined, isChecked }],
  // The next one that is refused is told as well.
  [{ stage: 'paying', isDeclined }, 'payment_awaited', { stage: 'processing' }],
  [{ stage: 'paid', isDeclined }, 'payment_awaited', { stage: 'paid' }],

  // "Not yet" is not "no".
  [{ stage: 'paid' }, 'draft', { stage: 'paid' }],
  [{ stage: 'paid' }, 'cancel', { stage: 'paid' }],
  [{ stage: 'paid' }, 'given_up', { stage: 'paid' }],
  [{ stage: 'processing' }, 'given_up', { stage: 'processing' }],
  [{ stage: 'paid' }, 'refused', 'over', 'refused'],
  [{ stage: 'paid' }, 'paid_in_vain', 'over', 'paid_in_vain'],

  [{ stage: 'unpaid' }, 'given_up', { stage: 'unpaid', isGivenUp }],
  [{ stage: 'cancelled' }, 'given_up', 'over'],
  [{ stage: 'paying', isGivenUp }, 'placed', 'over', 'placed'],
  [{ stage: 'paying', isGivenUp }, 'refused', 'over'],
  [{ stage: 'paying', isGivenUp }, 'cancelled', 'over'],
  [{ stage: 'unpaid', isGivenUp }, 'complete', { stage: 'paid' }],
]

test.for(steps)('%o, "%s": %o %s', ([state, event, next, news]) => {
  const order = { trackingId: 'cart', siteId: 'campus', date: '2027-01-02' }
  const step = followOrder({ ...order, ...state }, event)
  expect(step.order).toEqual(next === 'over' ? undefined : { ...order, ...next })
  expect(step.news).toBe(news)
})
