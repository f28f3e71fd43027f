import { type InferOutput, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { text } from '@/helpers/answers/text'

/** A popular request: what it proposes to write. */
const RequestTemplate = object({ id: string(), name: text, title: text, description: text })
export type RequestTemplate = InferOutput<typeof RequestTemplate>

export const TemplatesAnswer = listOf(RequestTemplate)
