import { combineReducers, type Reducer } from 'redux'
import { coreServices } from '@/helpers/core/coreServices'
import { sharedReducer } from './sharedReducer'
import type { AppAction, RootState, SliceReducer } from './types'

export type SliceReducers = { [Key in keyof RootState]: SliceReducer<RootState[Key]> }

export const createRootReducer = (
  injected: Partial<SliceReducers> = {},
): Reducer<RootState, AppAction, Partial<RootState>> =>
  combineReducers({
    Core: coreServices.coreReducer,
    Shared: sharedReducer,
    ...injected,
  })
