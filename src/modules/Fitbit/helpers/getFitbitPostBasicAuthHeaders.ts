import { FITBIT_CLIENT_ID, FITBIT_CLIENT_SECRET } from '../config'

/** A client without a secret has nothing to prove: the service refuses an empty proof. */
export const getFitbitPostBasicAuthHeaders = () => ({
  'Content-Type': 'application/x-www-form-urlencoded',
  ...(FITBIT_CLIENT_SECRET && {
    authorization: `Basic ${btoa(`${FITBIT_CLIENT_ID}:${FITBIT_CLIENT_SECRET}`)}`,
  }),
})
