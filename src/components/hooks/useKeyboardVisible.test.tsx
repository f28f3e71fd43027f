/*
 * Puts a device in place whose keyboard listeners the test holds itself, so that it can report a
 * change without a phone.
 */
import { expect, test } from 'vitest'
import { renderHook } from 'vitest-browser-react'
import { device, provideDevice } from '@/helpers/device/device'
import { useKeyboardVisible } from './useKeyboardVisible'

test("follows the phone's keyboard for as long as the component is shown", async () => {
  const listeners = new Set<(isVisible: boolean) => void>()
  provideDevice({
    ...device,
    onKeyboardChange: listener => {
      listeners.add(listener)
      // The hook's effect hands this on as its cleanup, which is why the set must be empty after
      // unmounting.
      return () => listeners.delete(listener)
    },
  })
  const { result, unmount, act } = await renderHook(() => useKeyboardVisible())
  expect(result.current).toBe(false)
  for (const isVisible of [true, false]) {
    await act(() => {
      for (const listener of listeners) listener(isVisible)
    })
    expect(result.current).toBe(isVisible)
  }
  await unmount()
  expect(listeners.size).toBe(0)
})
