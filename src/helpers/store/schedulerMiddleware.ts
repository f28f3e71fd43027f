/*
 * Clears timers before the action goes on, so `shouldClear` and `clear` still meet the old state.
 */
import type { Middleware } from 'redux'
import { isAppAction } from './isAppAction'
import { schedulers } from './schedulers'
import type { RootState } from './types'

export const schedulerMiddleware: Middleware<object, RootState> =
  ({ getState }) =>
  next =>
  action => {
    // A thunk has no type to compare.
    if (isAppAction(action)) {
      for (const timer of schedulers.values()) {
        if (timer.shouldClear(action, getState())) timer.clear()
      }
    }
    return next(action)
  }
