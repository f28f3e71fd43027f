/*
 * Runs the cache against the browser's own database: what is kept, for how long and for whom, what
 * a write drops, and that a failing or silent store counts as a miss. The store is shared, so it
 * is emptied before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import type { ApiRequest } from '@/helpers/fetch/types'
import { AppCache } from './AppCache'
import { cacheResponse } from './cacheResponse'
import { getCachedResponse } from './getCachedResponse'
import { invalidateCache } from './invalidateCache'

const base = 'https://gateway.example/api/mobile'
const read = (url: string, token = 'a'): ApiRequest => ({
  url,
  method: 'GET',
  headers: new Headers({ Authorization: token }),
})
const answer = (url: string, body: unknown = { url }) => {
  const response = Response.json(body)
  // A response made by hand has an empty, read-only address, so an own property covers it.
  Object.defineProperty(response, 'url', { value: url })
  return response
}
const keep = (url: string) => cacheResponse(read(url), answer(url))
const find = async (url: string, token?: string) =>
  (await getCachedResponse(read(url, token)))?.json()

const news = `${base}/v2/content?id=1`
const faq = 'https://food.example/v1/content/faq?siteId=s'

beforeEach(async () => {
  await AppCache.flush()
  vi.spyOn(console, 'log').mockReturnValue()
  // Only the date is faked: expiry is compared with it, while real timers go on running.
  vi.useFakeTimers({ toFake: ['Date'] })
})

test('keeps what may be kept for two minutes, for one user and language', async () => {
  await Promise.all([news, faq, `${base}/v2/user/context`, `${base}/v2/content/deeper`].map(keep))
  expect(await find(news)).toEqual({ url: news })
  expect(await find(news, 'b')).toBeUndefined()
  // Of the four answers only the news and the questions were stored.
  expect(await AppCache.keys()).toHaveLength(2)
  vi.advanceTimersByTime(119_999)
  expect(await find(faq)).toEqual({ url: faq })
  // At exactly 120,000 ms the expiry is no longer later than now. The lookup misses and deletes
  // its entry; the news, not looked up again, is the one key left.
  vi.advanceTimersByTime(1)
  expect(await find(faq)).toBeUndefined()
  expect(await AppCache.keys()).toHaveLength(1)
})

test('a write drops the reads at and below its path, a read none', async () => {
  const facility = `${base}/v2/facility`
  const reads = [`${facility}?id=1`, `${facility}/list?siteId=s`, news]
  await Promise.all(reads.map(keep))
  await invalidateCache({ url: facility, method: 'GET' })
  expect(await AppCache.keys()).toHaveLength(3)
  // The query of the write differs from that of the stored read, yet both facility reads go: the
  // path decides.
  await cacheResponse({ ...read(`${facility}?id=2`), method: 'POST' }, new Response())
  expect(await Promise.all(reads.map(url => find(url)))).toEqual([
    undefined,
    undefined,
    { url: news },
  ])
  await invalidateCache({ url: '/v2/content' })
  expect(await AppCache.keys()).toEqual([])
})

test('a store that fails, and an answer that is not what it says, count as a miss', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue()
  await cacheResponse(read(news), new Response('<html>'))
  expect(await find(news)).toBeUndefined()
  await keep(news)
  vi.spyOn(IDBDatabase.prototype, 'transaction').mockImplementation(() => {
    throw new DOMException('Full', 'QuotaExceededError')
  })
  await keep(faq)
  expect(await find(news)).toBeUndefined()
  await invalidateCache({ url: news })
  await AppCache.flush()
  // One error for the body that is not JSON, then one each for storing, finding, invalidating and
  // flushing.
  expect(log).toHaveBeenCalledTimes(5)
})

test('a store that never answers holds up no call', async () => {
  vi.useFakeTimers()
  // Returns the store itself instead of a request, so no success or error event ever arrives.
  vi.spyOn(IDBObjectStore.prototype, 'get').mockReturnThis()
  const search = find(news)
  await vi.advanceTimersByTimeAsync(2000)
  expect(await search).toBeUndefined()
})
