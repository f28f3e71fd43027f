/*
 * Lists what still has to be corrected before a review can be sent, judging each question by its
 * current or initial answer and then the email address.
 */
import { emailPattern } from '@/helpers/forms/emailPattern'
import { defaultValues } from '../config'
import { REVIEW_QUESTION_TYPES } from '../types/REVIEW_QUESTION_TYPES'
import type { ReviewState } from '../types/ReviewState'
import type { ReviewQuestion } from '../types/ReviewSurvey'
import { getAnswer } from './getAnswer'

/** The ids of the fields that keep a review from being sent, in the order of the page. */
export const findInvalidFields = (
  questions: ReviewQuestion[],
  { answers, email, isAnonymous }: Pick<ReviewState, 'answers' | 'email' | 'isAnonymous'>,
) => {
  const isInvalid = (question: ReviewQuestion) => {
    const answer = getAnswer(question, answers)
    // Unset stars have the answer 0, which is falsy.
    if (question.questionType === REVIEW_QUESTION_TYPES.STARS) return !answer
    // A text of 2000 characters passes, one of 2001 does not; sliders hold numbers and pass.
    return typeof answer === 'string' && answer.length > defaultValues.textAreaMaxLength
  }
  const fields = questions.filter(isInvalid).map(({ surveyQuestionId }) => `${surveyQuestionId}`)
  // The address comes last, as its field stands below the questions, and it does not matter for an
  // anonymous review.
  return isAnonymous || emailPattern.test(email) ? fields : [...fields, 'email']
}
