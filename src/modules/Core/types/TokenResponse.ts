export interface TokenResponse {
  /** A JSON Web Token; its own claims tell when it expires. */
  access_token: string
  token_type?: string
  expires_in?: number
  refresh_token?: string
}
