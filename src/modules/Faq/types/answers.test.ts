/*
 * Runs the sample categories through the shared answer test, against `FaqAnswer`.
 */
import { testAnswers } from '@/helpers/answers/testAnswers'
import { categories } from '../mockResponse/categories'
import { FaqAnswer } from './FaqCategoryItem'

testAnswers({
  'questions and answers': [FaqAnswer, { categories }],
})
