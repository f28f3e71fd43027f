/*
 * Drives `keepState` against a real IndexedDB whose `put` is made to throw, sends a slice change,
 * then checks the answer to a `REPORT` or what the store holds. Refused changes wait in a map
 * inside `keepState` that `beforeEach` doesn't empty. The last test leaves its cart there, so a
 * test added below it would start with that.
 */
import { clear, entries, set } from 'idb-keyval'
import { beforeEach, expect, test, vi } from 'vitest'
import { localState } from '@/helpers/persistence/localState'
import { keepState } from './keepState'

const ada = { version: '', userId: 'ada@site.example' }
const changeCart = (data: Record<string, unknown>) =>
  keepState({ type: 'SLICE_CHANGED', info: { key: 'own_Shop', val: { ...ada, data } } })
const report = () => keepState({ type: 'REPORT' })
const getKept = async () => Object.fromEntries(await entries(localState))

const refuse = () =>
  vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(() => {
    throw new DOMException('Full', 'QuotaExceededError')
  })

beforeEach(async () => {
  await clear(localState)
  await set('Core', { ...ada, data: { site: 'campus' } }, localState)
  await set('Faq', { ...ada, data: { list: [] } }, localState)
  await set('image_soup', { ...ada, src: 'data:' }, localState)
})

test('a full device gives up pictures and answers for what the user has done', async () => {
  // Only the first `put` fails: it lifts the mock before it throws, so the second try, after `Faq`
  // and `image_soup` are removed, reaches the real store.
  refuse().mockImplementationOnce(() => {
    vi.restoreAllMocks()
    throw new DOMException('Full', 'QuotaExceededError')
  })
  await changeCart({ cart: ['soup'] })
  expect(await report()).toBe(true)
  expect(await getKept()).toEqual({
    Core: expect.anything(),
    own_Shop: { ...ada, data: { cart: ['soup'] } },
  })
})

test('one that has no room at all says so, and takes all of it as soon as it has', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  const storage = refuse()
  await expect(changeCart({ cart: ['soup'], views: 1 })).rejects.toThrow('Full')
  // Merged by field with the change still waiting: `salad` replaces `soup`, `views: 1` stays.
  await expect(changeCart({ cart: ['salad'] })).rejects.toThrow('Full')
  expect(await report()).toBe(false)
  storage.mockRestore()
  expect(await report()).toBe(true)
  expect(await getKept()).toMatchObject({ own_Shop: { data: { cart: ['salad'], views: 1 } } })
})

test('one that fails for another reason keeps nobody from ordering', async () => {
  vi.spyOn(console, 'error').mockReturnValue()
  refuse().mockImplementation(() => {
    throw new DOMException('Broken', 'UnknownError')
  })
  await expect(changeCart({ cart: ['soup'] })).rejects.toThrow('Broken')
  // Only a lack of room answers `false`, though this cart is still unsaved.
  expect(await report()).toBe(true)
})
