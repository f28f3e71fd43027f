import { combineReducers, type Reducer } from 'redux'
import { core } from '@/helpers/core/coreServices'
import { sharedReducer } from './sharedReducer'
import type { AppAction, RootState, SliceReducer } from './types'

export type SliceReducers = { [Key in keyof RootState]: SliceReducer<RootState[Key]> }

type RootReducer = Reducer<RootState, AppAction, Partial<RootState>>

export const createRootReducer = (injected: Partial<SliceReducers> = {}) =>
  // The library's own type knows no slices that come later.
  combineReducers({
    Core: core.coreReducer,
    Shared: sharedReducer,
    ...injected,
  }) as RootReducer
