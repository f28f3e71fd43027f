import { dishSurvey, placeSurvey } from '@/modules/Review/mockResponse/surveys'
import { SURVEY_TYPES } from '@/modules/Review/types/SURVEY_TYPES'
import { route } from '../route.ts'

export const routes = [
  route('GET /v1/locations/feedback', {
    api: 'food',
    token: true,
    query: { siteId: String, surveyType: String },
    answer: ({ query }) => (query.surveyType === SURVEY_TYPES.FOOD_ITEM ? dishSurvey : placeSurvey),
  }),

  route('POST /v1/locations/feedback/submit', {
    api: 'food',
    token: true,
    body: {
      surveyId: Number,
      surveyType: String,
      siteId: String,
      facilityId: String,
      'menuId?': Number,
      'foodItemId?': Number,
      questionResponses: [{ surveyQuestionId: Number, questionType: String, answer: String }],
      contacts: { email: String },
    },
    answer: () => ({}),
  }),
]
