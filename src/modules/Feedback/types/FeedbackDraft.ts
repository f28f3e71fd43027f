import { type InferOutput, object, picklist, string } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'
import { type FeedbackTypeName, feedbackTypes } from '../config/feedbackTypes'
import type { FlowStepId } from './DynamicFlow'

const typed = maybe(string())

const choices = {
  feedbackTypeId: typed,
  serviceTypeId: typed,
  areaTypeId: typed,
  subjectTypeId: typed,
  siteId: typed,
  date: typed,
} satisfies Record<FlowStepId, typeof typed>

/** What somebody has chosen and typed on a form. */
export const FeedbackDraft = object({
  type: maybe(picklist(Object.keys(feedbackTypes) as FeedbackTypeName[])),
  category: typed,
  /** The site that it is about, as far as the form has none to choose. */
  siteId: typed,
  /** Of the sentence whose choices come from the back end. */
  choices: maybe(object(choices)),
  /** As the back end gets it. */
  feedbackDate: typed,
  subject: typed,
  comment: typed,
})
export type FeedbackDraft = InferOutput<typeof FeedbackDraft>
