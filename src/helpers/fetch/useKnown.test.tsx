/*
 * Checks when the hook gives an empty list and when it gives undefined. Each row renders it with a
 * fixed `known`, looks at the data, then settles the one call and looks again.
 */
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { expect, test } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import { provideFakeCore } from '@/helpers/core/provideFakeCore'
import { configureStore, store } from '@/helpers/store/store'
import type { ApiResult } from './types'
import { useKnown } from './useKnown'

const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>

// In `before` and `after`, undefined means that nobody can say yet, and an empty list that there
// are none.
test.for<[what: string, known: string[], ok: boolean, before?: string[], after?: string[]]>([
  ['things are there at once', ['a'], true, ['a'], ['a']],
  ['things stay after a failure', ['a'], false, ['a'], ['a']],
  ['only the answer says that there are none', [], true, undefined, []],
  ['a failure doesn’t say so', [], false, undefined, undefined],
])('%s', async ([, known, ok, before, after]) => {
  provideFakeCore()
  configureStore()
  let answer = (_: ApiResult<string[]>) => {}
  const getAll = () => () =>
    new Promise<ApiResult<string[]>>(resolve => {
      answer = resolve
    })
  const { result, act } = await renderHook(() => useKnown(getAll, {}, known), { wrapper })
  expect(result.current.data).toEqual(before)
  // The answer carries no data and changes nothing in the store: `ok` alone turns undefined into
  // the empty list.
  await act(async () => answer({ ok }))
  expect(result.current).toMatchObject({ data: after, hasFailed: !ok })
})
