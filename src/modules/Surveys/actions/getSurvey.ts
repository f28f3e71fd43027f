/*
 * Fetches one survey by its id and stores it with its questions already in order.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { sortQuestions } from '../helpers/sortQuestions'
import { SurveyAnswer } from '../types/SurveyItem'

export const getSurvey = createApiAction<{ id: string }, SurveyAnswer>({
  argConfig: { id: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/survey'),
  answer: SurveyAnswer,
  then: {
    // The groups serve only to sort the questions and are taken out here, so the survey in the
    // action does not carry them.
    200: ({ questions, questionGroups, ...survey }, dispatch) =>
      dispatch({
        type: 'SURVEY_SUCCESS',
        survey: { ...survey, questions: sortQuestions({ questions, questionGroups }) },
      }),
    other: failWith('Error fetching survey'),
  },
})
