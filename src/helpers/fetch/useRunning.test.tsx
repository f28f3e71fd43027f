/*
 * Follows the list of running calls from dispatch to end: by an answer, by a network error and by
 * the end of the session. The fake back end holds each call until the test runs its entry in
 * `ends`, so two calls overlap and can be ended one by one.
 */
import { expect, test, vi } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import { provideFakeCore } from '@/helpers/core/provideFakeCore'
import { configureStore, store } from '@/helpers/store/store'
import { session } from '@/helpers/tokens/session'
import { createApiAction } from './createApiAction'
import { fakeBackEnd, status } from './fakeBackEnd'
import { mainApi } from './mainApi'
import { useRunning } from './useRunning'

const bookRoom = createApiAction<{ roomId: string }>({
  argConfig: { roomId: { toBody: true } },
  preRequest: mainApi('POST', '/v2/rooms'),
  then: { other: () => {} },
  withAccessToken: false,
})

test('a page knows of every call of a kind, until each has ended in whatever way', async () => {
  provideFakeCore()
  configureStore()
  const { result, act } = await renderHook(() => useRunning(bookRoom))
  const ends: (() => void)[] = []
  fakeBackEnd({}, async call => {
    await new Promise<void>(resolve => ends.push(resolve))
    // Thrown only once the call is let go, so that `bad` is listed as running before it fails.
    if (call.body && JSON.stringify(call.body).includes('bad')) throw new TypeError('No network')
    return status(202)()
  })
  for (const roomId of ['good', 'bad']) {
    await act(async () => void store.dispatch(bookRoom({ roomId })))
  }
  expect(result.current).toEqual([{ roomId: 'good' }, { roomId: 'bad' }])
  // The calls are listed before they reach the back end. Without this wait `ends[0]?.()` could
  // find no entry and silently do nothing.
  await vi.waitFor(() => expect(ends).toHaveLength(2))
  await act(async () => ends[0]?.())
  await vi.waitFor(() => expect(result.current).toEqual([{ roomId: 'bad' }]))
  await act(async () => ends[1]?.())
  await vi.waitFor(() => expect(result.current).toEqual([]))

  // Nothing lets this call go, so only the end of the session can empty the list.
  await act(async () => void store.dispatch(bookRoom({ roomId: 'of a user who leaves' })))
  expect(result.current).toHaveLength(1)
  await act(async () => session.end())
  expect(result.current).toEqual([])
})
