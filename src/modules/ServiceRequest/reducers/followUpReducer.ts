import type { ServiceRequestAction } from '../types/ServiceRequestAction'
import type { ServiceRequestState } from '../types/ServiceRequestState'
import { changeRequest } from './changeRequest'

/** What the user writes about a request. */
export const followUpReducer = (
  state: ServiceRequestState,
  action: ServiceRequestAction,
): ServiceRequestState => {
  if (!('serviceRequestId' in action)) return state
  const { serviceRequestId: id } = action
  const keep = (draft?: (typeof state.drafts)[string]) => ({
    ...state,
    drafts: { ...state.drafts, [id]: draft },
  })
  switch (action.type) {
    case 'FOLLOW_UP_CHANGED':
      return keep({ ...state.drafts[id], ...action.changes })
    case 'COMMENT_SUCCESS': {
      const { comment } = action
      const draft = state.drafts[id]
      // What was written after that belongs to another one.
      const next = keep(draft?.comment === comment.description ? undefined : draft)
      return changeRequest(next, id, ({ messages = [] }) => ({
        messages: [...messages, comment],
      }))
    }
    case 'FEEDBACK_SUCCESS':
      return changeRequest(keep(), id, () => ({ isFeedbackSubmitted: true }))
    default:
      return state
  }
}
