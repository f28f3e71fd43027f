/*
 * Provides mock replies for the module's two requests, importing the survey data when it is
 * needed.
 */
import { createMockResponse } from '@/helpers/fetch/createMockResponse'

export const mockResponse = {
  getSurveyReviewQuestions: createMockResponse(
    200,
    async () => (await import('./surveys')).placeSurvey,
    1,
  ),
  submitSurvey: createMockResponse(200, async () => ({}), 1),
}
