import type { AsyncAction } from '@/helpers/store/types'
import { FITBIT_CLIENT_ID, FITBIT_CLIENT_SECRET, FITBIT_TOKEN_EXPIRES_IN } from '../config'
import { askForToken } from '../helpers/askForToken'
import { FitbitRefusal } from '../helpers/FitbitRefusal'
import { getFullName } from '../helpers/getFullName'

const isRefused = (error: unknown) =>
  error instanceof FitbitRefusal && [400, 401].includes(error.status)

/** Gives an access token that works again. Only a link that the service refuses is dropped. */
export const refreshToken =
  (token: string): AsyncAction<string> =>
  async (dispatch, getState) => {
    try {
      const { link } = await askForToken({
        grant_type: 'refresh_token',
        expires_in: `${FITBIT_TOKEN_EXPIRES_IN}`,
        refresh_token: token,
        ...(!FITBIT_CLIENT_SECRET && { client_id: FITBIT_CLIENT_ID }),
      })
      const keep = (fullName: string) =>
        dispatch({ type: 'PERSIST_FITBIT_TOKEN', link: { ...link, fullName } })
      // The old token is spent: whatever fails from here on, the new one must not get lost.
      keep(getState().Fitbit?.fullName ?? '')
      const fullName = await getFullName(link.accessToken).catch(console.error)
      if (fullName) keep(fullName)
      return link.accessToken
    } catch (error) {
      if (isRefused(error)) dispatch({ type: 'FITBIT_LOGOUT' })
      throw error
    }
  }
