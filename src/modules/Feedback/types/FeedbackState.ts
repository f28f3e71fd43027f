import type { FeedbackDraft } from './FeedbackDraft'
import type { FeedbackLists } from './FeedbackLists'

export interface FeedbackState extends FeedbackLists {
  /** What is being written, by the address of its form, until it has been sent. */
  drafts: Record<string, FeedbackDraft | undefined>
}

declare module '@/helpers/store/types' {
  interface RootState {
    Feedback?: FeedbackState
  }
}
