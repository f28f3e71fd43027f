/*
 * Describes the actions that change or clear a draft or store a list, and adds them to those of
 * the store by declaration merging.
 */
import type { FeedbackDraft } from './FeedbackDraft'
import type { FeedbackLists } from './FeedbackLists'

/** As the actions name the lists. */
export type ListName = 'FEEDBACK' | 'SERVICE' | 'AREA' | 'SUBJECT'

export type FeedbackAction =
  | { type: 'FEEDBACK_CHANGED'; path: string; changes: FeedbackDraft }
  | { type: 'FEEDBACK_SENT'; path: string; sent?: FeedbackDraft }
  | ({ type: `GET_${ListName}_TYPES_SUCCESS` } & FeedbackLists)

declare module '@/helpers/store/types' {
  interface Actions {
    Feedback: FeedbackAction
  }
}
