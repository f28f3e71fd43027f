/*
 * Posts the user's feedback on a service request and, once it is accepted, tells the store which
 * request it was for. The fields that are sent come from the Feedback module, so both stay in
 * step.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { feedbackFields } from '@/modules/Feedback/config/feedbackFields'
import type { FeedbackBody } from '@/modules/Feedback/types/FeedbackBody'
import { mockResponse } from '../mockResponse'

interface RequestFeedback extends Pick<FeedbackBody, keyof typeof feedbackFields> {
  serviceRequestId: string
}

/** Says how a request went, which only somebody who has signed in can do. */
export const feedback = createApiAction<RequestFeedback>({
  argConfig: feedbackFields,
  preRequest: mainApi('POST', '/v2/feedback'),
  then: {
    // Success is a 202 here, not a 200 as with the other calls.
    202: (_, dispatch, { serviceRequestId }) =>
      dispatch({ type: 'FEEDBACK_SUCCESS', serviceRequestId }),
    other: failWith('Error submitting feedback'),
  },
  mock: mockResponse.createFeedback,
})
