/*
 * Posts the caller's fields to the token endpoint and turns the checked answer into a link that
 * still lacks the owner's name. The granted scope goes back beside the link, not inside it.
 */
import { FITBIT_CLIENT_ID, FITBIT_CLIENT_SECRET } from '../config'
import type { FitbitLink } from '../types/FitbitLink'
import { TokenAnswer } from '../types/TokenAnswer'
import { callFitbit } from './callFitbit'

/** A client without a secret has nothing to prove: the service refuses an empty proof. */
const getFitbitPostBasicAuthHeaders = () => ({
  'Content-Type': 'application/x-www-form-urlencoded',
  ...(FITBIT_CLIENT_SECRET && {
    authorization: `Basic ${btoa(`${FITBIT_CLIENT_ID}:${FITBIT_CLIENT_SECRET}`)}`,
  }),
})

export const askForToken = async (fields: Record<string, string>) => {
  const path = '/oauth2/token'
  const headers = getFitbitPostBasicAuthHeaders()
  const answer = await callFitbit({ method: 'POST', path, headers, fields }, TokenAnswer)
  // The lifetime in seconds becomes a moment on this device's clock: 3600 received at 1,000,000 ms
  // gives 4,600,000.
  const link: Omit<FitbitLink, 'fullName'> = {
    accessToken: answer.access_token,
    expiresAt: Date.now() + answer.expires_in * 1000,
    refreshToken: answer.refresh_token,
    userId: answer.user_id,
  }
  return { link, scope: answer.scope }
}
