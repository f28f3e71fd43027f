import { FITBIT_SCOPE } from '../config'

/** Whether the user has agreed to all that the app needs: each point can be refused by itself. */
export const checkFitbitScopes = (scope: string) => {
  const granted = scope.split(' ')
  return FITBIT_SCOPE.split(' ').every(wanted => granted.includes(wanted))
}
