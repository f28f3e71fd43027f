/*
 * Runs askUntil on fake time against prepared answers, and checks both what it gives and how many
 * seconds it took. Ten attempts have nine waits between them, hence the 9.
 */
import { expect, test, vi } from 'vitest'
import { askUntil } from './askUntil'

const silence = new Promise<undefined>(() => {})

test.for([
  ['ends with the first answer that counts', ['not yet', undefined, 'yes'], 'yes', 2],
  ['is given up after ten answers', Array(20).fill('not yet'), 'not yet', 9],
  ['is given up after ten failures', Array(20).fill(undefined), undefined, 9],
  ['gives the last that is known, on a line that hangs', ['not yet'], 'not yet', 10],
] as const)('a search %s', async ([, answers, outcome, seconds]) => {
  vi.useFakeTimers()
  const start = Date.now()
  const rest = [...answers]
  const search = askUntil<string>({
    ask: async () => (rest.length > 0 ? rest.shift() : silence),
    // The time is read as the search ends; after the whole advance it would be 20.
    isFinal: answer => answer === 'yes',
  }).then(found => ({ found, seconds: (Date.now() - start) / 1000 }))
  await vi.advanceTimersByTimeAsync(20_000)
  expect(await search).toEqual({ found: outcome, seconds })
})
