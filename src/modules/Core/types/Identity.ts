interface IdentityClient {
  client: string | null
  /** "SAML" for users of an identity provider. */
  type: string | null
  /** One of `IdentityProvider`, for users who sign in there. */
  provider?: string | null
}

export interface IdentityContext extends IdentityClient {
  /** The provider's sign-in page. */
  tokenUrlV2?: string | null
}

export interface Identity extends IdentityClient {
  tokenUrl?: string | null
}
