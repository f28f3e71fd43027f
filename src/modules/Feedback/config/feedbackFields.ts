import { feedbackTypes } from './feedbackTypes'

const toBody = { toBody: true }
const defaultType = { id: feedbackTypes['Feedback type'], name: 'Feedback type' }

/** What every kind of feedback may say, for the calls that send it. */
export const feedbackFields = {
  siteId: toBody,
  serviceRequestId: toBody,
  title: toBody,
  generalSentiment: toBody,
  staffInteractionRating: toBody,
  efficiencyRating: toBody,
  answerQualityRating: toBody,
  comment: toBody,
  feedbackType: { toBody: true, defaultValue: () => defaultType },
  feedbackDate: { toBody: true, defaultValue: () => new Date() },
}
