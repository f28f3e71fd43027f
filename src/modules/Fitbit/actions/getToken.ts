import type { AsyncAction } from '@/helpers/store/types'
import { FITBIT_CLIENT_ID } from '../config'
import { askForToken } from '../helpers/askForToken'
import { checkFitbitScopes } from '../helpers/checkFitbitScopes'
import { getFullName } from '../helpers/getFullName'

interface Consent {
  code: string
  /** Proves that it was this device that asked for the code. */
  codeVerifier: string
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
