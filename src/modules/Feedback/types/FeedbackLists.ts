import { type InferOutput, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'

const option = { id: string(), name: text }
const FeedbackOption = object(option)
export type FeedbackOption = InferOutput<typeof FeedbackOption>

const AreaType = object({ ...option, serviceTypeId: string() })
export type AreaType = InferOutput<typeof AreaType>

const SubjectType = object({ ...option, areaTypeId: string() })
export type SubjectType = InferOutput<typeof SubjectType>

export const FeedbackTypesAnswer = object({ feedbackTypes: listOf(FeedbackOption) })
export const ServiceTypesAnswer = object({ serviceRequestTypes: listOf(FeedbackOption) })
export const AreaTypesAnswer = object({ areaTypes: listOf(AreaType) })
/** Where there is nothing to choose, the list is missing. */
export const SubjectTypesAnswer = object({ subjectTypes: maybe(listOf(SubjectType)) })

/** What the back end offers to choose from; absent until it has been asked. */
export interface FeedbackLists {
  feedbackTypes?: FeedbackOption[]
  serviceTypes?: FeedbackOption[]
  areaTypes?: AreaType[]
  subjectTypes?: SubjectType[]
}
