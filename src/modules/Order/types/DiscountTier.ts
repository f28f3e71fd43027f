import { type InferOutput, number, object } from 'valibot'
import { plainText } from '@/helpers/answers/plainText'

/** A job, which has prices of its own. */
export const DiscountTier = object({ id: number(), name: plainText })
export type DiscountTier = InferOutput<typeof DiscountTier>
