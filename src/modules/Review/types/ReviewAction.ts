/*
 * Lists the actions of the review being written, and enters them under `Review` in the store's
 * `Actions` by merging into that module's interface.
 */
import type { Answer } from './ReviewState'

export type ReviewAction =
  | { type: 'REVIEW_OPENED'; path: string; siteId: string }
  | { type: 'UPDATE_FORM'; questionId: number; answer: Answer }
  | { type: 'UPDATE_EMAIL'; email: string }
  | { type: 'TOGGLE_ANONYMOUS'; isAnonymous: boolean }
  | { type: 'SUBMITTING_REVIEW_QUESTIONS_STARTED' }
  | {
      type: 'SUBMITTING_REVIEW_QUESTIONS_FINISHED'
      path: string
      isError: boolean
      isIncomplete: boolean
    }

declare module '@/helpers/store/types' {
  interface Actions {
    Review: ReviewAction
  }
}
