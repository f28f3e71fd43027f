/*
 * Renders the hook three times to show that it lags one render behind, even when the value stays
 * the same.
 */
import { expect, test } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import { usePrevious } from './usePrevious'

test('gives the value of the render before', async () => {
  const { result, rerender } = await renderHook((value?: string) => usePrevious(value), {
    initialProps: 'a',
  })
  expect(result.current).toBeUndefined()
  await rerender('b')
  expect(result.current).toBe('a')
  // The effect of the render before has stored 'b' by now, so this gives 'b' and no longer 'a'.
  await rerender('b')
  expect(result.current).toBe('b')
})
