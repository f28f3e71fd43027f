/*
 * Checks the mocked survey of a place against the schema `ReviewSurvey`.
 */
import { testAnswers } from '@/helpers/answers/testAnswers'
import { placeSurvey } from '../mockResponse/surveys'
import { ReviewSurvey } from './ReviewSurvey'

testAnswers({
  'questions of a review': [ReviewSurvey, placeSurvey],
})
