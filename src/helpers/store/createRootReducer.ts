import { combineReducers, type Reducer } from 'redux'
import { core } from '@/helpers/core/coreServices'
import { restorable } from '@/helpers/persistence/restorable'
import { sharedReducer } from './sharedReducer'
import type { AppAction, RootState, SliceReducer } from './types'

export type SliceReducers = { [Key in keyof RootState]: SliceReducer<RootState[Key]> }

type RootReducer = Reducer<RootState, AppAction, Partial<RootState>>

export const createRootReducer = (injected: Partial<SliceReducers> = {}): RootReducer => {
  // The library's own type knows no slices that come later.
  const reduce = combineReducers({
    Core: core.coreReducer,
    Shared: restorable('Shared', sharedReducer),
    ...injected,
  }) as RootReducer
  return (state, action) => {
    // Here rather than in each reducer, where a module could forget it.
    const isReset = action.type === 'RESET_STATE'
    return reduce(isReset ? { Shared: state?.Shared } : state, action)
  }
}
