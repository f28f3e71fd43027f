import { getOwn } from '@/helpers/records/getOwn'
import { defaultValues } from '../config'
import { REVIEW_QUESTION_TYPES } from '../types/REVIEW_QUESTION_TYPES'
import type { Answer } from '../types/ReviewState'
import type { ReviewQuestion } from '../types/ReviewSurvey'

const { STARS, SLIDER, TEXT } = REVIEW_QUESTION_TYPES
const initialAnswers: Record<string, Answer> = {
  [STARS]: 0,
  [SLIDER]: defaultValues.initialQuestionRange,
  [TEXT]: '',
}

/** What somebody has answered, or the answer that stands there before; nothing where there is no field. */
export const getAnswer = (
  { surveyQuestionId, questionType }: ReviewQuestion,
  answers: Record<number, Answer>,
) => answers[surveyQuestionId] ?? getOwn(initialAnswers, questionType)
