import { type InferOutput, number, object } from 'valibot'
import { text } from '@/helpers/answers/text'

/** One of several prices for the same thing, such as that for visitors. */
export const ViewablePrice = object({ name: text, value: number() })
export type ViewablePrice = InferOutput<typeof ViewablePrice>
