import {
  boolean,
  fallback,
  type InferOutput,
  number,
  object,
  picklist,
  string,
  union,
} from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { moment } from '@/helpers/answers/moment'
import { text } from '@/helpers/answers/text'
import { QUESTION_TYPES } from '@/helpers/constants/QUESTION_TYPES'

const Choice = object({ id: union([number(), string()]), name: text })
export type Choice = InferOutput<typeof Choice>

/** One of a kind that is new to the app is left out: nobody could answer it. */
const SurveyQuestionItem = object({
  id: string(),
  questionText: text,
  questionType: picklist(Object.values(QUESTION_TYPES)),
  questionGroupId: maybe(string()),
  required: fallback(boolean(), false),
  helpText: maybe(string()),
  answers: fallback(listOf(Choice), []),
})
export type SurveyQuestionItem = InferOutput<typeof SurveyQuestionItem>

const summary = {
  id: string(),
  name: text,
  expiryDate: moment,
  /** Where it is answered, when that is a page of somebody else. */
  surveyUrl: maybe(string()),
}

const SurveySummary = object(summary)
export const SurveysAnswer = listOf(SurveySummary)
export type SurveysAnswer = InferOutput<typeof SurveysAnswer>

export const SurveyAnswer = object({
  ...summary,
  questionGroups: fallback(listOf(object({ id: string(), name: text })), []),
  questions: fallback(listOf(SurveyQuestionItem), []),
})
export type SurveyAnswer = InferOutput<typeof SurveyAnswer>

export const SurveyItem = object({
  ...summary,
  /** In the order of the form; absent until the survey itself has been read. */
  questions: maybe(listOf(SurveyQuestionItem)),
})
export type SurveyItem = InferOutput<typeof SurveyItem>
