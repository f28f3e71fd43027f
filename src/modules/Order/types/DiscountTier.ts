import { type InferOutput, number, object } from 'valibot'
import { text } from '@/helpers/answers/text'

/** A job, which has prices of its own. */
export const DiscountTier = object({ id: number(), name: text })
export type DiscountTier = InferOutput<typeof DiscountTier>
