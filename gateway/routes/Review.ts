/*
 * Answers two calls about feedback from samples. The survey is the one for dishes when
 * `surveyType` is exactly "FoodItem" and the one for places otherwise. Submitting stores nothing
 * and gives back an empty record.
 */
import { dishSurvey, placeSurvey } from '@/modules/Review/mockResponse/surveys'
import { route } from '../route.ts'

export const routes = [
  route('GET /v1/locations/feedback', {
    api: 'food',
    token: true,
    query: { siteId: String, surveyType: String },
    answer: ({ query }) => (query.surveyType === 'FoodItem' ? dishSurvey : placeSurvey),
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
