/*
 * Posts feedback to the back end. The fields from `feedbackFields` are joined by the ids of the
 * chosen types and the description, which all go into the body.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { feedbackFields } from '../config/feedbackFields'
import { mockResponse } from '../mockResponse'
import type { FeedbackBody } from '../types/FeedbackBody'

const toBody = { toBody: true }

/** Sends feedback, also of somebody who has not signed in. */
export const feedback = createApiAction<FeedbackBody>({
  argConfig: {
    ...feedbackFields,
    feedbackTypeId: toBody,
    serviceTypeId: toBody,
    areaTypeId: toBody,
    subjectTypeId: toBody,
    description: toBody,
  },
  preRequest: mainApi('POST', '/v2/feedback'),
  then: {
    // Only 202 counts as success, and nothing is dispatched for it; any other status is a failure.
    202: () => {},
    other: failWith('Error submitting feedback'),
  },
  mock: mockResponse.feedback,
  withAccessToken: false,
})
