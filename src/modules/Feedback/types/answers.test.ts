/*
 * Pairs each answer schema of the feedback lists with mock data and hands the pairs to
 * testAnswers. The services are listed under serviceRequestTypes, unlike the name of their mock.
 */
import { testAnswers } from '@/helpers/answers/testAnswers'
import { areaTypes, feedbackTypes, serviceTypes } from '../mockResponse/lists'
import { subjectTypes } from '../mockResponse/subjects'
import {
  AreaTypesAnswer,
  FeedbackTypesAnswer,
  ServiceTypesAnswer,
  SubjectTypesAnswer,
} from './FeedbackLists'

testAnswers({
  'types of feedback': [FeedbackTypesAnswer, { feedbackTypes }],
  'services for feedback': [ServiceTypesAnswer, { serviceRequestTypes: serviceTypes }],
  'areas for feedback': [AreaTypesAnswer, { areaTypes }],
  'subjects of feedback': [SubjectTypesAnswer, { subjectTypes }],
})
