/*
 * Checks that reading kept state comes to an end where IndexedDB fails, be it by an error at once
 * or by silence.
 */
import { expect, test, vi } from 'vitest'
import { AppCache } from '@/helpers/cache/AppCache'
import { readLocalState } from './readLocalState'

test('a browser without a store has kept nothing', async () => {
  vi.spyOn(IDBFactory.prototype, 'open').mockImplementation(() => {
    throw new DOMException('Not in this window', 'SecurityError')
  })
  expect(await readLocalState('Core', 'Shared')).toEqual([])
})

test('a store that never answers keeps the visit waiting once', async () => {
  // The clock jumps to the next timer by itself, so `Date.now()` tells the time waited.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] })
  vi.setTimerTickMode('nextTimerAsync')
  const open = vi.spyOn(IDBFactory.prototype, 'open')
  open.mockReturnValue(new EventTarget() as IDBOpenDBRequest)
  const start = Date.now()
  await readLocalState('Core')
  await readLocalState('Faq')
  await AppCache.getValue('GET /v1/content/faq')
  // Three reads, one wait: had each waited as long, this would be 6000.
  expect(Date.now() - start).toBe(2000)
})
