/*
 * Drops tokens, expiry and owner together; session.isLeft goes by the missing owner.
 */
import { session } from './session'

export const removeTokens = () => {
  localStorage.removeItem('accessToken')
  localStorage.removeItem('accessTokenValidTill')
  localStorage.removeItem('refreshToken')
  session.forgetOwner()
}
