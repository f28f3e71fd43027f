/*
 * Runs the search on a fake clock against scripted answers, and checks both what it finds and
 * after how many seconds it ends.
 */
import { expect, test, vi } from 'vitest'
import { findOutcome } from './findOutcome'
import { readOutcome } from './readOutcome'

const silence = new Promise<undefined>(() => {})

test.for([
  ['is placed at last', ['Assembled', undefined, 'Submitted'], 'placed', 2],
  ['is refused', ['Rejected'], 'refused', 0],
  ['stays a draft', Array(20).fill('Draft'), 'draft', 9],
  ['waits for its payment, on a line that hangs', ['Payment Processing'], 'payment_awaited', 10],
  ['nobody knows', Array(20).fill(undefined), undefined, 9],
] as const)('an order that %s', async ([, answers, outcome, seconds]) => {
  vi.useFakeTimers()
  const start = Date.now()
  const rest = [...answers]
  const ask = async () => {
    // Once the script runs out, the call hangs: one answer and then silence ends at 10 seconds,
    // while twenty drafts end with the tenth call, at 9.
    if (rest.length === 0) return silence
    const status = rest.shift()
    return status && readOutcome(status, 'online')
  }
  const search = findOutcome({ ask }).then(found => ({
    found,
    seconds: (Date.now() - start) / 1000,
  }))
  await vi.advanceTimersByTimeAsync(20_000)
  expect(await search).toEqual({ found: outcome, seconds })
})
