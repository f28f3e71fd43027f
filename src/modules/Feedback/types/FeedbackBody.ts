/** One of a few choices, as the back end codes it. */
interface Choice {
  id: string
  name: string
}

export type Sentiment = Choice

/** What a piece of feedback may say; who sends it gives what applies. */
export interface FeedbackBody {
  siteId?: string
  /** The request that the feedback is about. */
  serviceRequestId?: string
  title?: string
  generalSentiment?: Sentiment
  staffInteractionRating?: Sentiment
  efficiencyRating?: Sentiment
  answerQualityRating?: Sentiment
  comment?: string
  feedbackType?: Choice
  /** When it happened. */
  feedbackDate?: Date | string
  feedbackTypeId?: string
  serviceTypeId?: string
  areaTypeId?: string
  subjectTypeId?: string
  description?: string
}
