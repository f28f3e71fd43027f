/** The answer of every call that opens or renews a sign-in. */
export interface TokenResponse {
  access_token?: string
  refresh_token?: string
}

/** What the access token says of its user. */
export interface TokenPayload {
  roles?: string[]
  contractId?: string
  registrationSiteId?: string
}
