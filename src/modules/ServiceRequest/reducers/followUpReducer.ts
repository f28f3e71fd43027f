/*
 * Keeps one draft per request, with a comment and a rating that are sent separately. Success with
 * one clears only its own part of the draft and notes the result on the request through
 * `changeRequest`. Details that are read later can settle a comment, too.
 */
import { countComments } from '../helpers/countComments'
import type { FollowUpDraft } from '../types/FollowUpDraft'
import type { ServiceRequestAction } from '../types/ServiceRequestAction'
import type { ServiceRequestItem } from '../types/ServiceRequestItem'
import type { ServiceRequestState } from '../types/ServiceRequestState'
import { changeRequest } from './changeRequest'
import { withFileMark } from './withFileMark'

const getRating = ({ ratings, opinion }: Partial<FollowUpDraft> = {}) => ({ ratings, opinion })

/** A comment that got no answer, and is in the conversation by now, is no draft any more. */
const settleComment = (
  state: ServiceRequestState,
  { id, messages }: ServiceRequestItem,
): ServiceRequestState => {
  const draft = state.drafts[id]
  const { comment = '', sentAfter } = draft ?? {}
  // Only a comment with `sentAfter` can be settled, and the count has to have grown: with
  // `sentAfter` 1, one equal comment leaves the draft alone, and a second clears it down to the
  // rating.
  if (sentAfter === undefined || countComments(comment, messages) <= sentAfter) return state
  return { ...state, drafts: { ...state.drafts, [id]: getRating(draft) } }
}

/** What the user writes about a request. */
export const followUpReducer = (
  state: ServiceRequestState,
  action: ServiceRequestAction,
): ServiceRequestState => {
  // Comes before the check below, as this action brings a whole request and no `serviceRequestId`.
  if (action.type === 'ONE_SERVICE_REQUEST_RETURNED') {
    return settleComment(state, action.serviceRequest)
  }
  if (!('serviceRequestId' in action)) return state
  const { serviceRequestId: id } = action
  const keep = (draft?: (typeof state.drafts)[string]) => ({
    ...state,
    drafts: { ...state.drafts, [id]: draft },
  })
  switch (action.type) {
    case 'FOLLOW_UP_CHANGED':
      return keep({ ...state.drafts[id], ...withFileMark(action.changes) })
    case 'COMMENT_SUCCESS':
      return changeRequest(keep(getRating(state.drafts[id])), id, ({ messages = [] }) => ({
        messages: [...messages, action.comment],
      }))
    case 'FEEDBACK_SUCCESS': {
      // The reverse of `getRating`: the rating goes, and an unsent comment stays.
      const { ratings: _, opinion: __, ...comment } = state.drafts[id] ?? {}
      return changeRequest(keep(comment), id, () => ({ isFeedbackSubmitted: true }))
    }
    default:
      return state
  }
}
