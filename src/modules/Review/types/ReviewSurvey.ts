import { type InferOutput, number, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'

const ReviewQuestion = object({
  surveyQuestionId: number(),
  questionText: text,
  /** One of `REVIEW_QUESTION_TYPES`, or a newer one. */
  questionType: string(),
})
export type ReviewQuestion = InferOutput<typeof ReviewQuestion>

export const ReviewSurvey = object({
  surveyId: number(),
  surveyType: maybe(string()),
  /** In the order in which they are asked. */
  questions: listOf(ReviewQuestion),
})
export type ReviewSurvey = InferOutput<typeof ReviewSurvey>
