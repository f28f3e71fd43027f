import { type InferOutput, object, string } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'

export const IdentityContext = object({
  client: maybe(string()),
  /** "SAML" for users of an identity provider. */
  type: maybe(string()),
  /** One of `IdentityProvider`, for users who sign in there. */
  provider: maybe(string()),
  /** The provider's sign-in page. */
  tokenUrlV2: maybe(string()),
})
export type IdentityContext = InferOutput<typeof IdentityContext>

export interface Identity extends Omit<IdentityContext, 'tokenUrlV2'> {
  tokenUrl?: string
}
