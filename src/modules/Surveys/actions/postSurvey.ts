/*
 * Sends the answers to a survey, with the survey's id and name beside them in the body. Success is
 * a 202 and changes nothing in the store.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { SurveyResponse } from '../types/SurveyResponse'

interface Args {
  survey: { id: string; name: string }
  questionResponses: SurveyResponse[]
}

export const postSurvey = createApiAction<Args>({
  argConfig: { survey: { toBody: true }, questionResponses: { toBody: true } },
  preRequest: mainApi('POST', '/v2/survey'),
  then: { 202: () => {}, other: failWith('Error submitting survey') },
})
