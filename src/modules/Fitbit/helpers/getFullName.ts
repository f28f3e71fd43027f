/*
 * Asks for the profile of the account that the access token belongs to, which is what the "-" in
 * the path stands for. An answer without a fullName makes callFitbit throw.
 */
import { object, string } from 'valibot'
import { callFitbit } from './callFitbit'
import { getFitbitPostBearerAuthHeaders } from './getFitbitPostBearerAuthHeaders'

const ProfileAnswer = object({ user: object({ fullName: string() }) })

/** The name of the account's owner. */
export const getFullName = async (accessToken: string) => {
  const path = '/1/user/-/profile.json'
  const headers = getFitbitPostBearerAuthHeaders(accessToken)
  const { user } = await callFitbit({ method: 'GET', path, headers }, ProfileAnswer)
  return user.fullName
}
