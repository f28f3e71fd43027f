import { isAction } from 'redux'
import type { AppAction } from './types'

/** What passes through the store's middlewares may also be an asynchronous action. */
export const isAppAction = (action: unknown): action is AppAction => isAction(action)
