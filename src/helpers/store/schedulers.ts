import type { AppAction, RootState } from './types'

export interface ClearableTimer {
  /** Whether the action ends the timer; the state is the one before the action. */
  shouldClear: (action: AppAction, state: RootState) => boolean
  clear: () => void
}

/** The timers that an action may end, by id. One that has run out takes itself out of the table. */
export const schedulers = new Map<string, ClearableTimer>()
