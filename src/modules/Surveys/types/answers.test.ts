/*
 * Tries both survey descriptions on the same mock: the whole list as one sample, then each survey
 * as its own.
 */
import { testAnswers } from '@/helpers/answers/testAnswers'
import { createCampusSurveys } from '../mockResponse/campusSurveys'
import { SurveyAnswer, SurveysAnswer } from './SurveyItem'

testAnswers({
  surveys: [SurveysAnswer, createCampusSurveys()],
  'the questions of a survey': [SurveyAnswer, ...createCampusSurveys()],
})
