import { type InferOutput, number, object, string } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'

/** The answer of every call that opens or renews a sign-in. */
export const TokenResponse = object({
  access_token: string(),
  /** How many seconds the access token lives. */
  expires_in: maybe(number()),
  refresh_token: maybe(string()),
})
export type TokenResponse = InferOutput<typeof TokenResponse>

/** What the access token says of its user. */
export interface TokenPayload {
  roles: string[]
  contractId?: string
  registrationSiteId?: string
}
