import type { FeedbackTypeName } from '../config/feedbackTypes'
import type { FlowStepId } from './DynamicFlow'

/** What somebody has chosen and typed on a form. */
export interface FeedbackDraft {
  type?: FeedbackTypeName
  category?: string
  /** Of the sentence whose choices come from the back end. */
  choices?: Partial<Record<FlowStepId, string>>
  /** As the back end gets it. */
  feedbackDate?: string
  subject?: string
  comment?: string
}
