import { type InferOutput, object } from 'valibot'
import { text } from '@/helpers/answers/text'

/** A site without a report has no address. */
export const OccupancyAnswer = object({ url: text })
export type OccupancyAnswer = InferOutput<typeof OccupancyAnswer>
