import type { FitbitLink } from '../types/FitbitLink'
import { TokenAnswer } from '../types/TokenAnswer'
import { callFitbit } from './callFitbit'
import { getFitbitPostBasicAuthHeaders } from './getFitbitPostBasicAuthHeaders'

export const askForToken = async (fields: Record<string, string>) => {
  const path = '/oauth2/token'
  const headers = getFitbitPostBasicAuthHeaders()
  const answer = await callFitbit({ method: 'POST', path, headers, fields }, TokenAnswer)
  const link: Omit<FitbitLink, 'fullName'> = {
    accessToken: answer.access_token,
    expiresAt: Date.now() + answer.expires_in * 1000,
    refreshToken: answer.refresh_token,
    userId: answer.user_id,
  }
  return { link, scope: answer.scope }
}
