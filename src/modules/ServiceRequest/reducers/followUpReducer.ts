import type { FollowUpDraft } from '../types/FollowUpDraft'
import type { ServiceRequestAction } from '../types/ServiceRequestAction'
import type { ServiceRequestState } from '../types/ServiceRequestState'
import { changeRequest } from './changeRequest'
import { withFileMark } from './withFileMark'

const getRating = ({ ratings, opinion }: Partial<FollowUpDraft> = {}) => ({ ratings, opinion })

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
      return keep({ ...state.drafts[id], ...withFileMark(action.changes) })
    case 'COMMENT_FOUND':
      return keep(getRating(state.drafts[id]))
    case 'COMMENT_SUCCESS':
      return changeRequest(keep(getRating(state.drafts[id])), id, ({ messages = [] }) => ({
        messages: [...messages, action.comment],
      }))
    case 'FEEDBACK_SUCCESS': {
      const { ratings: _, opinion: __, ...comment } = state.drafts[id] ?? {}
      return changeRequest(keep(comment), id, () => ({ isFeedbackSubmitted: true }))
    }
    default:
      return state
  }
}
