import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { feedbackTypes } from '@/modules/Feedback/config/feedbackTypes'
import type { FeedbackBody } from '@/modules/Feedback/types/FeedbackBody'
import { mockResponse } from '../mockResponse'
import { kept } from './kept'

interface RequestFeedback
  extends Pick<
    FeedbackBody,
    | 'siteId'
    | 'title'
    | 'generalSentiment'
    | 'staffInteractionRating'
    | 'efficiencyRating'
    | 'answerQualityRating'
    | 'comment'
    | 'feedbackType'
    | 'feedbackDate'
  > {
  serviceRequestId: string
}

const toBody = { toBody: true }
const defaultType = { id: feedbackTypes['Feedback type'], name: 'Feedback type' }

/** Says how a request went, which only somebody who has signed in can do. */
export const feedback = createApiAction<RequestFeedback>({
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
    feedbackDate: { toBody: true, defaultValue: () => new Date().toISOString() },
  },
  preRequest: mainApi('POST', '/v2/feedback'),
  then: {
    202: (_, dispatch, { serviceRequestId }) =>
      dispatch(kept({ type: 'FEEDBACK_SUCCESS', serviceRequestId })),
    other: failWith('Error submitting feedback'),
  },
  mock: mockResponse.createFeedback,
})
