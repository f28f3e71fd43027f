/*
 * Checks that turns of one name run one after another, through takeTurn directly and through
 * createSaver on top of it. The tests log each start and end in an array and compare the order.
 * They cover pages with and without locks, a lock that is taken away, and a user who leaves in the
 * middle.
 */
import { expect, test, vi } from 'vitest'
import { waitSeconds } from '@/helpers/timers/waitSeconds'
import { session } from '@/helpers/tokens/session'
import { createSaver } from './createSaver'
import { takeTurn } from './takeTurn'

test.for([
  ['of a secure address', navigator.locks],
  ['of any other', undefined],
] as const)('a page %s saves one state after another, and the last one wins', async ([, locks]) => {
  vi.spyOn(navigator, 'locks', 'get').mockReturnValue(locks as LockManager)
  const saved: string[] = []
  let state = 'soup'
  const save = createSaver('cart', async () => {
    const sent = state
    saved.push(`${sent} leaves`)
    await waitSeconds(0.01)
    if (sent === 'soup') throw new Error('No network')
    saved.push(`${sent} is there`)
    return sent
  })
  // Expected before the save fails, so that its rejection is never left unhandled.
  const failure = expect(save()).rejects.toThrow('No network')
  // The first save must have begun: until then, further calls would share its result instead of
  // queueing another.
  await expect.poll(() => saved).toEqual(['soup leaves'])
  state = 'salad'
  const second = save()
  state = 'cake'
  // Shares the waiting save with the second call. It reads the state only when its turn comes, so
  // both get "cake" and "salad" is never sent.
  const third = save()
  const checkout = takeTurn('cart', async () => saved.push('ordered'))

  await failure
  expect(await Promise.all([second, third])).toEqual(['cake', 'cake'])
  await checkout
  expect(saved).toEqual(['soup leaves', 'cake leaves', 'cake is there', 'ordered'])
})

test('when WebKit takes the locks from a page that it keeps for the way back, no turn is lost, and none begins too early', async () => {
  const refusal = new DOMException('The page is going away', 'AbortError')
  // The first request loses its lock after the turn has begun, which must then be waited for and
  // not repeated. The second is refused before its turn begins, so it is asked for again, this
  // time from the real locks.
  vi.spyOn(navigator.locks, 'request')
    .mockImplementationOnce(async (_: string, turn: unknown) => {
      ;(turn as () => void)()
      throw refusal
    })
    .mockRejectedValueOnce(refusal)
  const done: string[] = []
  const save = (dish: string) =>
    takeTurn('kept page', async () => {
      done.push(`${dish} leaves`)
      await waitSeconds(0.01)
      done.push(`${dish} is there`)
    })
  await Promise.all([save('soup'), save('salad')])
  expect(done).toEqual(['soup leaves', 'soup is there', 'salad leaves', 'salad is there'])
})

test('a user who leaves takes their turns with them: the next one need not wait', async () => {
  const begun: string[] = []
  const save = createSaver('cart of the user', () => {
    begun.push('saved')
    // The first save never ends by itself; only the end of the session can free the name.
    return begun.length > 1 ? Promise.resolve() : new Promise(() => {})
  })
  save()
  await expect.poll(() => begun).toHaveLength(1)
  save()
  session.end()
  await save()
  // The save that was still waiting at session.end() never ran, or there would be three.
  expect(begun).toHaveLength(2)
})
