/*
 * Fetches the survey of a given type for a site. Both arguments travel in the query string of a
 * GET request, and `ReviewSurvey` describes the answer. A 200 needs no further step, while other
 * statuses go to `failWith` with its message.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import { mockResponse } from '../mockResponse'
import { ReviewSurvey } from '../types/ReviewSurvey'
import type { SURVEY_TYPES } from '../types/SURVEY_TYPES'

interface Args {
  siteId: string
  surveyType: SURVEY_TYPES
}

export const getSurveyReviewQuestions = createApiAction<Args, ReviewSurvey>({
  argConfig: { siteId: { toQueryString: true }, surveyType: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/locations/feedback'),
  answer: ReviewSurvey,
  then: { 200: () => {}, other: failWith('Error fetching survey') },
  mock: mockResponse.getSurveyReviewQuestions,
})
