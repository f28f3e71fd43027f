/*
 * Lists what can happen to the Fitbit state and merges it into the store's own list of actions.
 * Only PERSIST_FITBIT_TOKEN carries data, and that is a whole link.
 */
import type { FitbitLink } from './FitbitLink'

export type FitbitAction =
  | { type: 'FETCHING_FITBIT_TOKEN_STARTED' }
  | { type: 'PERSIST_FITBIT_TOKEN'; link: FitbitLink }
  | { type: 'FETCHING_FITBIT_TOKEN_ERROR' }
  | { type: 'CLEAR_FITBIT_AUTH_ERROR' }
  | { type: 'LOGGING_FITBIT_FOOD_STARTING' }
  | { type: 'LOGGING_FITBIT_FOOD_FINISHED' }
  | { type: 'LOGGING_FITBIT_FOOD_ERROR' }
  | { type: 'FITBIT_LOGOUT' }

declare module '@/helpers/store/types' {
  interface Actions {
    Fitbit: FitbitAction
  }
}
