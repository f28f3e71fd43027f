/*
 * Mounts the hook once and walks it through changing arguments, with a creator whose promises the
 * test settles by hand through `answers`. That lets answers come in any order. The steps build on
 * each other: each starts from the outcome that the last one left, and the calls of `getSite` are
 * counted across them all.
 */
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { expect, test, vi } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import { provideFakeCore } from '@/helpers/core/provideFakeCore'
import { configureStore, store } from '@/helpers/store/store'
import type { ApiResult } from './types'
import { useFetch } from './useFetch'

test('asks once for each thing that a page wants, and again only after a failure', async () => {
  provideFakeCore()
  configureStore()
  const answers: Record<string, (result: ApiResult<string>) => void> = {}
  const getSite = vi.fn(
    ({ id }: { id: string }) =>
      () =>
        new Promise<ApiResult<string>>(resolve => {
          answers[id] = resolve
        }),
  )
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>
  const { result, rerender, act } = await renderHook(
    ({ id, isWanted }: { id: string; isWanted?: boolean } = { id: 'a' }) =>
      useFetch(getSite, { id }, isWanted),
    { wrapper },
  )
  await rerender({ id: 'b' })
  await act(async () => answers.b?.({ ok: true, responseData: 'Bay' }))
  // The answer for `a` comes last, when the effect that asked for it has been cleaned up, so its
  // failure is dropped and `b` stays answered.
  await act(async () => answers.a?.({ ok: false }))
  expect(result.current).toMatchObject({
    isAnswered: true,
    answer: 'Bay',
    hasFailed: false,
  })
  expect(getSite.mock.calls).toEqual([[{ id: 'a' }], [{ id: 'b' }]])

  await rerender({ id: 'c' })
  await act(async () => answers.c?.({ ok: false, responseStatus: 404 }))
  expect(result.current).toMatchObject({ hasFailed: true, isAbsent: true, isRefused: true })
  // After a failure the hook listens for `online`; the event clears the outcome and sends the
  // fourth call, which puts a new resolver in `answers.c`.
  await act(async () => window.dispatchEvent(new Event('online')))
  await act(async () => answers.c?.({ ok: true }))
  expect(result.current).toMatchObject({ isAnswered: true, isAbsent: false })
  expect(getSite).toHaveBeenCalledTimes(4)

  // While nothing is wanted the outcome for `c` no longer matches and is cleared, so wanting `c`
  // again makes a fifth call.
  await rerender({ id: 'c', isWanted: false })
  await rerender({ id: 'c' })
  expect(getSite).toHaveBeenCalledTimes(5)
})
