import type { ServiceRequestAction } from '../types/ServiceRequestAction'
import type { ServiceRequestState } from '../types/ServiceRequestState'
import { withFileMark } from './withFileMark'

/** Keeps what is written for a new request until it has been sent, whatever pages come and go. */
export const newRequestReducer = (
  state: ServiceRequestState,
  action: ServiceRequestAction,
): ServiceRequestState => {
  const { newRequests } = state
  switch (action.type) {
    case 'NEW_REQUEST_CHANGED': {
      const { path, changes } = action
      const next = { ...newRequests[path], ...withFileMark(changes) }
      return { ...state, newRequests: { ...newRequests, [path]: next } }
    }
    case 'NEW_REQUEST_SENT':
      return { ...state, newRequests: { ...newRequests, [action.path]: undefined } }
    default:
      return state
  }
}
