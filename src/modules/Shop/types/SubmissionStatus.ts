import { type InferOutput, nonEmpty, object, pipe, string } from 'valibot'

/** An answer without a status must not pass for one: with it, the order would leave the cart. */
export const StatusAnswer = object({ status: pipe(string(), nonEmpty()) })
export type StatusAnswer = InferOutput<typeof StatusAnswer>
