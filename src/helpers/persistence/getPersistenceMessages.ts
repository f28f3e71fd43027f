import type { AppAction, RootState } from '@/helpers/store/types'
import { getUserId } from './getUserId'
import { forgetKeptSlices, keepSlice } from './keepSlice'
import type { PersistenceMessage } from './PersistenceMessage'
import { restoredFor } from './restoredFor'

/** A slice that has yet to get back what the device has of it must not take its place. */
const keepSlices = (state: RootState) =>
  ['Shared', 'Core', ...restoredFor.keys()].flatMap(id => keepSlice(id, state))

/** What an action, once applied, changes in the state that the device keeps. */
export const getPersistenceMessages = (
  action: AppAction,
  state: RootState,
): PersistenceMessage[] => {
  switch (action.type) {
    case 'LOGGED_IN': {
      forgetKeptSlices()
      // All guests share one name: a new one must find nothing of the others.
      const userId = (!state.Core.user.isGuest && getUserId(state)) || ''
      // Only a guest who gets an account brings slices along: what they have begun becomes the account's.
      return [{ type: action.type, info: { userId } }, ...keepSlices(state)]
    }
    case 'LOGOUT':
    case 'SESSION_ENDED':
      forgetKeptSlices()
      return [{ type: action.type }]
    case 'IMAGE_RETURNED': {
      const entry = { timestamp: Date.now(), src: action.src, userId: getUserId(state) }
      return [{ info: { key: `image_${action.id}`, val: entry } }]
    }
    default:
      return keepSlices(state)
  }
}
