/*
 * Accepts feedback and serves the lists of types to choose from. The feedback itself is not kept;
 * its one effect is to mark the service request it names, so that the request counts as having had
 * its feedback.
 */
import { areaTypes, feedbackTypes, serviceTypes } from '@/modules/Feedback/mockResponse/lists'
import { subjectTypes } from '@/modules/Feedback/mockResponse/subjects'
import { dateForms } from '../dateForms.ts'
import { reply } from '../Reply.ts'
import { route } from '../route.ts'

const choice = { id: String, name: String }
const withoutAreas = { id: 'something-else', name: 'Something else' }

export const routes = [
  route('POST /v2/feedback', {
    body: {
      feedbackType: choice,
      feedbackDate: dateForms.moment,
      'siteId?': String,
      'serviceRequestId?': String,
      'title?': String,
      'comment?': String,
      'description?': String,
      'generalSentiment?': choice,
      'staffInteractionRating?': choice,
      'efficiencyRating?': choice,
      'answerQualityRating?': choice,
      'feedbackTypeId?': String,
      'serviceTypeId?': String,
      'areaTypeId?': String,
      'subjectTypeId?': String,
    },
    answer: ({ user, body }) => {
      // The route asks for no token, so there may be no user. Without a user, requests or a
      // matching id nothing is marked, and the feedback is still accepted with 202.
      const request = user?.requests?.find(({ id }) => id === body.serviceRequestId)
      if (request) request.isFeedbackSubmitted = true
      return reply(202)
    },
  }),
  route('GET /v2/feedback/feedbacktypes', { answer: () => ({ feedbackTypes }) }),
  route('GET /v2/feedback/servicetypes', {
    // Adds the extra choice to a new list and leaves the imported serviceTypes unchanged.
    answer: () => ({ serviceRequestTypes: [...serviceTypes, withoutAreas] }),
  }),
  route('GET /v2/feedback/areatypes', { answer: () => ({ areaTypes }) }),
  route('GET /v2/feedback/subjecttypes', { answer: () => ({ subjectTypes }) }),
]
