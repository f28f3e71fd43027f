/*
 * Checks when a state follows its value: by content, not by identity. The toggle is built on the
 * same hook, so its boolean follows `initial` in the same way.
 */
import { expect, test } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import { useSyncedState } from './useSyncedState'
import { useToggle } from './useToggle'

test('a changed state stays until the value gets another content', async () => {
  const { result, rerender, act } = await renderHook(
    (value?: { size: number }) => useSyncedState(value),
    { initialProps: { size: 1 } },
  )
  await act(() => result.current[1]({ size: 5 }))
  // A new object with equal content: compared by identity, it would throw away the 5.
  await rerender({ size: 1 })
  expect(result.current[0]).toEqual({ size: 5 })
  await rerender({ size: 2 })
  expect(result.current[0]).toEqual({ size: 2 })
})

test('a toggle follows its initial value, and its functions stay the same', async () => {
  const { result, rerender, act } = await renderHook((initial?: boolean) => useToggle(initial), {
    initialProps: true,
  })
  const { toggle, toggleOn, toggleOff } = result.current
  expect(result.current.state).toBe(true)
  await act(toggle)
  expect(result.current.state).toBe(false)
  await act(toggleOn)
  expect(result.current.state).toBe(true)
  await rerender(false)
  // Functions are equal here only if they are the very same, so this also shows that three changes
  // of state and a new initial value made no new ones.
  expect(result.current).toEqual({ state: false, toggle, toggleOn, toggleOff })
})
