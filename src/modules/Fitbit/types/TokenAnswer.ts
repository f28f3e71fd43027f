import { type InferOutput, number, object, string } from 'valibot'
import { text } from '@/helpers/answers/text'

export const TokenAnswer = object({
  access_token: string(),
  /** In seconds. */
  expires_in: number(),
  refresh_token: string(),
  user_id: text,
  /** What the user has agreed to, separated by blanks. */
  scope: text,
})
export type TokenAnswer = InferOutput<typeof TokenAnswer>
