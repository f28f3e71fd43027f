/*
 * Looks the action's type up in lockActions and gives a new set of flags for the running calls; a
 * type without an entry returns the very same state object.
 */
import { getOwn } from '@/helpers/records/getOwn'
import type { CoreAction } from '../types/CoreAction'
import type { CoreLock, CoreLocks } from '../types/CoreLocks'
import type { CoreState } from '../types/CoreState'
import { lockActions } from './lockActions'

/** Beside these, no other call counts as running. */
const soleLocks: CoreLock[] = [
  'getPublicSites',
  'register',
  'registerGuestUser',
  'convertingGuestToRegisteredUser',
]

export const locksReducer = (state: CoreState, { type }: CoreAction): CoreState => {
  const change = getOwn<CoreLocks>(lockActions, type)
  if (!change) return state
  // Goes by the key, not its value, so ending a sole call clears the other flags just as starting
  // it does.
  const isSole = soleLocks.some(lock => lock in change)
  return { ...state, locks: isSole ? change : { ...state.locks, ...change } }
}
