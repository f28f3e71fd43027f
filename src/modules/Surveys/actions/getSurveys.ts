/*
 * Fetches the list of surveys for a site. On a 200 the checked list is dispatched as it is, along
 * with the site's id from the request, so that the reducer can tell whose list it is.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { SurveysAnswer } from '../types/SurveyItem'

export const getSurveys = createApiAction<{ siteId: string }, SurveysAnswer>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/survey/list'),
  answer: SurveysAnswer,
  then: {
    200: (surveys, dispatch, { siteId }) => dispatch({ type: 'SURVEYS_SUCCESS', siteId, surveys }),
    other: failWith('Error fetching surveys'),
  },
  mock: mockResponse.getSurveys,
})
