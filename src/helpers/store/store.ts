/*
 * Builds the Redux store and lets modules add reducers while it runs. A dispatched action passes
 * thunk, then the timer check, then persistence and logging where those are switched on, and
 * reaches the root reducer last. The injected reducers sit in one object that injecting and
 * ejecting both change in place; only injecting builds a new root reducer from it.
 */
import {
  applyMiddleware,
  compose,
  legacy_createStore as createStore,
  type Middleware,
  type Store,
} from 'redux'
import { thunk } from 'redux-thunk'
import { persistLocallyMiddleware } from '@/helpers/persistence/persistLocallyMiddleware'
import { settings } from '@/helpers/settings/settings'
import { createRootReducer, type SliceReducers } from './createRootReducer'
import { isAppAction } from './isAppAction'
import { schedulers } from './schedulers'
import type { AppAction, AppDispatch, RootState, SliceReducer } from './types'

declare global {
  interface Window {
    /** Put there by the browser's store inspector, where one is installed. */
    __REDUX_DEVTOOLS_EXTENSION_COMPOSE__?: typeof compose
  }
}

interface AppStore extends Store<RootState, AppAction> {
  dispatch: AppDispatch
  injectedReducers: Partial<SliceReducers>
  /** Adds a module's slice, which is there at once, or changes its reducer. */
  injectReducer: <Key extends keyof RootState>(
    key: Key,
    reducer: SliceReducer<RootState[Key]>,
  ) => void
  /** The slice stays until the next injection. */
  ejectReducer: (key: keyof RootState) => void
}

const actionLogger: Middleware =
  ({ getState }) =>
  next =>
  action => {
    const before = getState()
    const result = next(action)
    console.log(action, { before, after: getState() })
    return result
  }

const schedulerMiddleware: Middleware<object, RootState> =
  ({ getState }) =>
  next =>
  action => {
    if (isAppAction(action)) {
      for (const timer of schedulers.values()) {
        // The timer is asked before the action goes on to the reducer, so getState still gives the
        // state from before the action.
        if (timer.shouldClear(action, getState())) timer.clear()
      }
    }
    return next(action)
  }

/**
 * Thunk comes first, so that functions are run there and the others get plain actions; the logger
 * comes last, right before the reducer.
 */
const createMiddlewares = () => [
  thunk,
  schedulerMiddleware,
  ...('Worker' in window ? [persistLocallyMiddleware] : []),
  ...(settings.USE_ACTION_LOGGER === 'true' ? [actionLogger] : []),
]

/** The one store, there as soon as `configureStore` has run. */
export let store: AppStore

export const configureStore = (preloadedState: Partial<RootState> = {}) => {
  const composeEnhancers = window.__REDUX_DEVTOOLS_EXTENSION_COMPOSE__ ?? compose
  const enhancer = composeEnhancers(applyMiddleware<AppDispatch, RootState>(...createMiddlewares()))
  const injectedReducers: Partial<SliceReducers> = {}
  const base = createStore(createRootReducer(), preloadedState, enhancer)
  store = {
    ...base,
    injectedReducers,
    injectReducer: (key, reducer) => {
      // The table has to change first, because the new root reducer is built from it.
      Object.assign(injectedReducers, { [key]: reducer })
      base.replaceReducer(createRootReducer(injectedReducers))
    },
    ejectReducer: key => {
      delete injectedReducers[key]
    },
  }
  return store
}
