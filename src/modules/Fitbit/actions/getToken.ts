import type { AsyncAction } from '@/helpers/store/types'
import { FITBIT_CLIENT_ID, FITBIT_SCOPE } from '../config'
import { askForToken } from '../helpers/askForToken'
import { getFullName } from '../helpers/getFullName'

interface Consent {
  code: string
  /** Proves that it was this device that asked for the code. */
  codeVerifier: string
}

/** Whether the user has agreed to all that the app needs: each point can be refused by itself. */
const checkFitbitScopes = (scope: string) => {
  const granted = scope.split(' ')
  return FITBIT_SCOPE.split(' ').every(wanted => granted.includes(wanted))
}

/** Links the account whose owner has just agreed to it. */
export const getToken =
  ({ code, codeVerifier }: Consent): AsyncAction<void> =>
  async dispatch => {
    dispatch({ type: 'FETCHING_FITBIT_TOKEN_STARTED' })
    try {
      const { link, scope } = await askForToken({
        grant_type: 'authorization_code',
        client_id: FITBIT_CLIENT_ID,
        code,
        code_verifier: codeVerifier,
      })
      if (!checkFitbitScopes(scope)) throw new Error('Fitbit scopes are not valid')
      const fullName = await getFullName(link.accessToken)
      dispatch({ type: 'PERSIST_FITBIT_TOKEN', link: { ...link, fullName } })
    } catch (error) {
      console.error('Error when getting fitbit scope', error)
      dispatch({ type: 'FETCHING_FITBIT_TOKEN_ERROR' })
    }
  }
