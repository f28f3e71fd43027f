import type { AttachedFile } from '@/components/molecules/Attachments/AttachedFile'
import type { Sentiment } from '@/modules/Feedback/types/FeedbackBody'

/** The questions about a request that is done, as the back end names them. */
export type RatedAspect =
  'generalSentiment' | 'answerQualityRating' | 'efficiencyRating' | 'staffInteractionRating'

/** What somebody writes about their request, until it has been sent. */
export interface FollowUpDraft {
  comment: string
  attachments: AttachedFile[]
  /** There were files: they don't outlive the page. */
  hadFiles?: boolean
  /**
   * The comment has left, and no answer has come so far: it may have arrived. The number counts
   * equal ones that were there before.
   */
  sentAfter?: number
  ratings: Partial<Record<RatedAspect, Sentiment>>
  /** What goes with the ratings. */
  opinion: string
  /** Where the user was when they began to rate the request. */
  siteId?: string
}
