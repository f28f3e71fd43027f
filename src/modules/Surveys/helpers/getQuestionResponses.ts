import { QUESTION_TYPES } from '@/helpers/constants/QUESTION_TYPES'
import type { SurveyResponse } from '../types/SurveyResponse'
import type { MatchedAnswer } from './matchAnswers'

const { SINGLE_CHOICE, MULTIPLE_CHOICES } = QUESTION_TYPES

/** The answers as they are sent. That all choices were taken back is an answer, an emptied field is none. */
export const getQuestionResponses = (answers: MatchedAnswer[]): SurveyResponse[] =>
  answers
    .filter(
      ({ question, text, chosen }) =>
        text || chosen.length || question.questionType === MULTIPLE_CHOICES,
    )
    .map(({ question: { id, questionText, questionType }, chosen, text }) => ({
      question: { id, name: questionText, type: questionType },
      ...(questionType === SINGLE_CHOICE && { answer: chosen[0] }),
      response: text,
    }))
