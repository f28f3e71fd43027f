import type { ThunkAction, ThunkDispatch } from 'redux-thunk'
import type { SliceRestored } from '@/helpers/persistence/restorable'
import type { SharedAction, SharedState } from './sharedReducer'

/**
 * The one state tree. A module adds its slice where it declares the slice's type:
 *
 *     declare module '@/helpers/store/types' {
 *       interface RootState { Faq?: FaqState }
 *     }
 */
export interface RootState {
  Shared: SharedState
}

/**
 * All actions, by who answers them. A module adds its own where it declares their type:
 *
 *     declare module '@/helpers/store/types' {
 *       interface Actions { Faq: FaqAction }
 *     }
 */
export interface Actions {
  Shared: SharedAction
  Store: SliceRestored
}

export type AppAction = Actions[keyof Actions]

/**
 * The reducer of one slice. It is typed as a method, so that it may name only the actions that it
 * answers.
 */
export type SliceReducer<State> = {
  reduce(state: State | undefined, action: AppAction): State
}['reduce']

export type AppDispatch = ThunkDispatch<RootState, undefined, AppAction>
export type AsyncAction<Result> = ThunkAction<Promise<Result>, RootState, undefined, AppAction>
