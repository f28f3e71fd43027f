/*
 * Handles the steps around login: geography, user name and identity are gathered one by one, and a
 * login then starts the state afresh. Errors and the address of a reset mail are replaced as a
 * whole, not merged.
 */
import type { CoreAction } from '../types/CoreAction'
import type { CoreState } from '../types/CoreState'
import { defaultState } from './defaultState'

/** The way in and out, and what it takes until the user is known. */
export const sessionReducer = (state: CoreState, action: CoreAction): CoreState => {
  switch (action.type) {
    case 'GEOGRAPHY_SET':
      return { ...state, context: { ...state.context, currentGeoCode: action.geoCode } }
    case 'USERNAME_SET':
      return { ...state, user: { ...state.user, username: action.username } }
    case 'IDENTITY_CONTEXT_FETCHED':
      return { ...state, identity: action.identityContext }
    // Builds on `defaultState`, so nothing of an earlier user stays behind, `identity` and
    // `errors` included. Only the user name may carry over, when the action has none; the
    // geography must come with the action or it ends up undefined.
    case 'LOGGED_IN': {
      const { currentGeoCode, isGuest, username = state.user.username } = action
      return {
        ...defaultState,
        context: { ...defaultState.context, currentGeoCode },
        user: { ...defaultState.user, isGuest, username },
      }
    }
    case 'CONVERT_GUEST_TO_REGISTERED_USER_ERROR':
      return { ...state, errors: { convertingGuestToRegisteredUser: action.errorMessage } }
    case 'CLEAR_ERRORS':
      return { ...state, errors: {} }
    case 'SEND_FORGOTTEN_EMAIL_SUCCESS':
      return { ...state, forgottenMail: { email: action.email } }
    default:
      return state
  }
}
