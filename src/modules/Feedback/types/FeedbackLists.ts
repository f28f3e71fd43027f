import { type GenericSchema, type InferOutput, object, string } from 'valibot'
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

/** Where there is nothing to choose, the list is missing. */
const offered = <Option extends GenericSchema>(option: Option) => maybe(listOf(option))

export const FeedbackTypesAnswer = object({ feedbackTypes: offered(FeedbackOption) })
export const ServiceTypesAnswer = object({ serviceRequestTypes: offered(FeedbackOption) })
export const AreaTypesAnswer = object({ areaTypes: offered(AreaType) })
export const SubjectTypesAnswer = object({ subjectTypes: offered(SubjectType) })

/** What the back end offers to choose from; absent until it has been asked. */
export interface FeedbackLists {
  feedbackTypes?: FeedbackOption[]
  serviceTypes?: FeedbackOption[]
  areaTypes?: AreaType[]
  subjectTypes?: SubjectType[]
}
