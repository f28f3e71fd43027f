import type { AttachedFile } from '@/components/molecules/Attachments/AttachedFile'
import type { Sentiment } from '@/modules/Feedback/types/FeedbackBody'

/** The questions about a request that is done, as the back end names them. */
export type RatedAspect =
  'generalSentiment' | 'answerQualityRating' | 'efficiencyRating' | 'staffInteractionRating'

/** What somebody writes about their request, until it has been sent. */
export interface FollowUpDraft {
  comment: string
  attachments: AttachedFile[]
  ratings: Partial<Record<RatedAspect, Sentiment>>
}
