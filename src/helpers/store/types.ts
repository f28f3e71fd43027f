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

/** Asks for a module's slice to be kept on the device once the action has been applied. */
export interface PersistLocally {
  moduleId: string
  cacheVersion: string
  /** Only false makes the entry belong to no user. */
  userSpecific?: boolean
}

interface ActionOptions {
  moduleId?: string
  persistLocally?: PersistLocally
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

export type AppAction = Actions[keyof Actions] & ActionOptions

/**
 * The reducer of one slice. It is typed as a method, so that it may name only the actions that it
 * answers.
 */
export type SliceReducer<State> = {
  reduce(state: State | undefined, action: AppAction): State
}['reduce']

export type AppDispatch = ThunkDispatch<RootState, undefined, AppAction>
export type AsyncAction<Result> = ThunkAction<Promise<Result>, RootState, undefined, AppAction>
