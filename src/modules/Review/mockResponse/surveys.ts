import { REVIEW_QUESTION_TYPES } from '../types/REVIEW_QUESTION_TYPES'
import type { ReviewSurvey } from '../types/ReviewSurvey'
import { SURVEY_TYPES } from '../types/SURVEY_TYPES'

const { STARS, SLIDER, TEXT } = REVIEW_QUESTION_TYPES

const ask = (...questions: [type: string, text: string][]) =>
  questions.map(([questionType, questionText], index) => ({
    surveyQuestionId: index + 1,
    questionText,
    questionType,
  }))

export const placeSurvey: ReviewSurvey = {
  surveyId: 41,
  surveyType: SURVEY_TYPES.OUTLET,
  questions: ask(
    [STARS, 'How was your visit?'],
    [SLIDER, 'How friendly were we?'],
    [SLIDER, 'How fast did it go?'],
    [SLIDER, 'How clean was it?'],
    [SLIDER, 'Was it worth its price?'],
    [TEXT, 'What should we know?'],
  ),
}

export const dishSurvey: ReviewSurvey = {
  surveyId: 42,
  surveyType: SURVEY_TYPES.FOOD_ITEM,
  questions: ask(
    [STARS, 'How did you like the dish?'],
    [SLIDER, 'Was there enough of it?'],
    [SLIDER, 'Was it as hot or cold as it should be?'],
    [TEXT, 'What would you change?'],
  ),
}
