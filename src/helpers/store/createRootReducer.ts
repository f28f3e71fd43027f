import { combineReducers, type Reducer } from 'redux'
import { core } from '@/helpers/core/coreServices'
import { sharedReducer } from './sharedReducer'
import type { AppAction, RootState, SliceReducer } from './types'

export type SliceReducers = { [Key in keyof RootState]: SliceReducer<RootState[Key]> }

type RootReducer = Reducer<RootState, AppAction, Partial<RootState>>

export const createRootReducer = (injected: Partial<SliceReducers> = {}): RootReducer => {
  // The library's own type knows no slices that come later.
  const reduce = combineReducers({
    Core: core.coreReducer,
    Shared: sharedReducer,
    ...injected,
  }) as RootReducer
  return (state, action) => {
    // What belongs to a user goes with them: no module can forget that.
    const isReset = action.type === 'RESET_STATE'
    return reduce(isReset ? { Shared: state?.Shared } : state, action)
  }
}
