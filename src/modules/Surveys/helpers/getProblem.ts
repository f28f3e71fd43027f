import { QUESTION_TYPES } from '@/helpers/constants/QUESTION_TYPES'
import { longAnswerMaxLengh, shortAnswerMaxLengh } from '../config'
import type { SurveyQuestionItem } from '../types/SurveyItem'
import type { MatchedAnswer } from './matchAnswers'

export const maxLengths = new Map<number, number>([
  [QUESTION_TYPES.SHORT_ANSWER, shortAnswerMaxLengh],
  [QUESTION_TYPES.LONG_ANSWER, longAnswerMaxLengh],
])

/** Why a question keeps its survey from being sent: the key of the text that says so. */
export const getProblem = (
  { id, questionType, required }: SurveyQuestionItem,
  answers: MatchedAnswer[],
) => {
  const { text = '', chosen = [] } = answers.find(({ question }) => question.id === id) ?? {}
  if (text.length > (maxLengths.get(questionType) ?? text.length)) return 'Ref: Answer too long'
  if (required && !text && !chosen.length) return 'Ref: Answer missing'
}
