import { isAction, type Middleware } from 'redux'
import { schedulers } from './schedulers'
import type { RootState } from './types'

export const schedulerMiddleware: Middleware<object, RootState> =
  ({ getState }) =>
  next =>
  action => {
    if (isAction(action)) {
      for (const timer of schedulers.values()) {
        if (timer.shouldClear(action, getState())) timer.clear()
      }
    }
    return next(action)
  }
