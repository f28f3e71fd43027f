import { type InferOutput, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { text } from '@/helpers/answers/text'

/** A category that a site has of its own. The name may be the key of a text. */
const ServiceRequestType = object({ id: string(), name: text })
export type ServiceRequestType = InferOutput<typeof ServiceRequestType>

export const RequestTypesAnswer = object({ serviceRequestTypes: listOf(ServiceRequestType) })
export type RequestTypesAnswer = InferOutput<typeof RequestTypesAnswer>
