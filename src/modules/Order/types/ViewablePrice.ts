import { type InferOutput, number, object } from 'valibot'
import { plainText } from '@/helpers/answers/plainText'

/** One of several prices for the same thing, such as that for visitors. */
export const ViewablePrice = object({ name: plainText, value: number() })
export type ViewablePrice = InferOutput<typeof ViewablePrice>
