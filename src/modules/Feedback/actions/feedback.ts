import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { AppAction } from '@/helpers/store/types'
import { feedbackTypes } from '../config/feedbackTypes'
import { persistLocally } from '../config/persistLocally'
import { mockResponse } from '../mockResponse'
import type { FeedbackBody } from '../types/FeedbackBody'

const toBody = { toBody: true }
const defaultType = { id: feedbackTypes['Feedback type'], name: 'Feedback type' }
const posted: AppAction = { type: 'FEEDBACK_POSTED', persistLocally }

/** Sends feedback, also of somebody who has not signed in. */
export const feedback = createApiAction<FeedbackBody>({
  argConfig: {
    siteId: toBody,
    serviceRequestId: { toBody: true },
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
  lockAction: { type: 'FEEDBACK_POSTING' },
  releaseAction: posted,
  then: {
    202: (_, dispatch, { serviceRequestId }) => dispatch({ ...posted, serviceRequestId }),
    other: failWith('Error submitting feedback'),
  },
  mock: mockResponse.feedback,
  withAccessToken: false,
})
