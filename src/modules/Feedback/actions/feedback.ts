import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { feedbackTypes } from '../config/feedbackTypes'
import { mockResponse } from '../mockResponse'
import type { FeedbackBody } from '../types/FeedbackBody'

const toBody = { toBody: true }
const defaultType = { id: feedbackTypes['Feedback type'], name: 'Feedback type' }

/** Sends feedback, also of somebody who has not signed in. */
export const feedback = createApiAction<FeedbackBody>({
  argConfig: {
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
    feedbackTypeId: toBody,
    serviceTypeId: toBody,
    areaTypeId: toBody,
    subjectTypeId: toBody,
    description: toBody,
  },
  preRequest: mainApi('POST', '/v2/feedback'),
  then: {
    202: () => {},
    other: failWith('Error submitting feedback'),
  },
  mock: mockResponse.feedback,
  withAccessToken: false,
})
