/*
 * Logs what passes, with the state on either side of `next`.
 */
import type { Middleware } from 'redux'

export const actionLogger: Middleware =
  ({ getState }) =>
  next =>
  action => {
    const before = getState()
    const result = next(action)
    console.log(action, { before, after: getState() })
    return result
  }
