import type { Middleware } from 'redux'
import { isAppAction } from '@/helpers/store/isAppAction'
import type { RootState } from '@/helpers/store/types'
import { getPersistenceMessages } from './getPersistenceMessages'
import type { PersistenceMessage } from './PersistenceMessage'
import { restoredFor } from './restoredFor'

let worker: Worker | undefined

const post = (message: PersistenceMessage) => {
  worker ??= new Worker(new URL('../../workers/persistDataLocallyWorker.ts', import.meta.url), {
    type: 'module',
  })
  worker.postMessage(message)
}

/** Keeps on the device what the state has become, without holding up the page. */
export const persistLocallyMiddleware: Middleware<object, RootState> =
  ({ getState }) =>
  next =>
  action => {
    const result = next(action)
    if (!isAppAction(action)) return result
    if (action.type === 'RESET_STATE') restoredFor.clear()
    try {
      getPersistenceMessages(action, getState()).forEach(post)
    } catch (error) {
      console.error('Could not keep the state on this device', error)
    }
    return result
  }
