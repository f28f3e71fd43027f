import type { Answer } from '../types/ReviewState'
import type { ReviewQuestion } from '../types/ReviewSurvey'
import { getAnswer } from './getAnswer'

/** The answers as they are sent, in the order of their questions' ids. */
export const getQuestionResponses = (
  questions: ReviewQuestion[],
  answers: Record<number, Answer>,
) =>
  questions
    .flatMap(question => {
      const { surveyQuestionId, questionType } = question
      const answer = getAnswer(question, answers)
      return answer === undefined ? [] : { surveyQuestionId, questionType, answer: `${answer}` }
    })
    .sort((one, other) => one.surveyQuestionId - other.surveyQuestionId)
