import type { FeedbackDraft } from './FeedbackDraft'
import type { FeedbackLists } from './FeedbackLists'

/** As the actions name the lists. */
export type ListName = 'FEEDBACK' | 'SERVICE' | 'AREA' | 'SUBJECT'

export type FeedbackAction =
  | { type: 'FEEDBACK_CHANGED'; path: string; changes: FeedbackDraft }
  | { type: 'FEEDBACK_SENT'; path: string; sent?: FeedbackDraft }
  | { type: 'FEEDBACK_POSTING' }
  | { type: 'FEEDBACK_POSTED'; serviceRequestId?: string }
  | { type: `GET_${ListName}_TYPES_REQUEST` | `GET_${ListName}_TYPES_FAILURE` }
  | ({ type: `GET_${ListName}_TYPES_SUCCESS` } & FeedbackLists)

declare module '@/helpers/store/types' {
  interface Actions {
    Feedback: FeedbackAction
  }
}
