import type { Middleware } from 'redux'
import { isAppAction } from '@/helpers/store/isAppAction'
import type { AppDispatch, RootState } from '@/helpers/store/types'
import { askWorker } from './askWorker'
import { getPersistenceMessages } from './getPersistenceMessages'
import { keptSlices } from './keptSlices'
import { followOtherWindows, tellOtherWindows } from './otherWindows'
import { ownState } from './ownState'
import { restoredFor } from './restoredFor'
import { forgetFiles, forgetWritten, keepWritten } from './written'

const forgetSlices = () => {
  restoredFor.clear()
  ownState.forget()
}

/** Keeps on the device what the state has become, without holding up the page. */
export const persistLocallyMiddleware: Middleware<object, RootState, AppDispatch> = ({
  getState,
  dispatch,
}) => {
  // A new store has yet to get back its slices.
  keptSlices.clear()
  forgetSlices()
  forgetFiles()
  followOtherWindows(getState, dispatch)
  document.onvisibilitychange = () => document.hidden && keepWritten(getState())
  return next => action => {
    // A sign-in may have run out: its owner goes on where they were.
    if (isAppAction(action) && action.type === 'RESET_STATE') keepWritten(getState())
    const result = next(action)
    if (!isAppAction(action)) return result
    if (action.type === 'LOGOUT') forgetWritten()
    if (action.type === 'LOGOUT' || action.type === 'RESET_STATE') forgetSlices()
    try {
      for (const message of getPersistenceMessages(action, getState())) {
        askWorker(message)
        tellOtherWindows(message)
      }
    } catch (error) {
      console.error('Could not keep the state on this device', error)
    }
    return result
  }
}
