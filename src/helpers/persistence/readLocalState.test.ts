import { expect, test, vi } from 'vitest'
import { readLocalState } from './readLocalState'

test('a browser without a store has kept nothing', async () => {
  vi.spyOn(IDBFactory.prototype, 'open').mockImplementation(() => {
    throw new DOMException('Not in this window', 'SecurityError')
  })
  expect(await readLocalState('Core', 'Shared')).toEqual([])
})
