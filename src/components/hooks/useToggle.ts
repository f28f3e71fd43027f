/*
 * Keeps a boolean that returns to `initial` when that changes; its functions stay the same between
 * renders, so effects may depend on them.
 */
import { useCallback } from 'react'
import { useSyncedState } from './useSyncedState'

export const useToggle = (initial = false) => {
  const [state, setState] = useSyncedState(initial)
  return {
    state,
    toggle: useCallback(() => setState(current => !current), [setState]),
    toggleOff: useCallback(() => setState(false), [setState]),
    toggleOn: useCallback(() => setState(true), [setState]),
  }
}
