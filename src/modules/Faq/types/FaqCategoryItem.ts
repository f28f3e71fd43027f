import { boolean, fallback, type InferOutput, number, object } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { text } from '@/helpers/answers/text'

const FaqQuestionItem = object({
  faqQuestionId: number(),
  question: text,
  /** Plain text: markup in it is shown as written. */
  answer: text,
  /** The question starts open. */
  isExpanded: fallback(boolean(), false),
})
export type FaqQuestionItem = InferOutput<typeof FaqQuestionItem>

const FaqCategoryItem = object({
  faqCategoryId: number(),
  name: text,
  questions: fallback(listOf(FaqQuestionItem), []),
})
export type FaqCategoryItem = InferOutput<typeof FaqCategoryItem>

/** A site without questions has no list either. */
export const FaqAnswer = object({ categories: fallback(listOf(FaqCategoryItem), []) })
export type FaqAnswer = InferOutput<typeof FaqAnswer>
