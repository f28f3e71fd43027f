/** A linked account. */
export interface FitbitLink {
  accessToken: string
  /** In milliseconds. */
  expiresAt: number
  refreshToken: string
  userId: string
  fullName: string
}
