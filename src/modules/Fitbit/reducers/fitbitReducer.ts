/*
 * Keeps the linked account together with the progress of two tasks: getting a token, told by a
 * lock and an error flag, and logging a dish, told by a status. Both the arrival of a link and an
 * error release the lock that the start of a token request sets.
 */
import type { FitbitAction } from '../types/FitbitAction'
import type { FitbitState } from '../types/FitbitState'
import { LogToFitBitStatus } from '../types/LogToFitBitStatus'

const initialState: FitbitState = {
  accessToken: '',
  expiresAt: 0,
  refreshToken: '',
  userId: '',
  fullName: '',
  locks: { getFitbitToken: false },
  errors: { getFitbitToken: false },
}

export const fitbitReducer = (state = initialState, action: FitbitAction): FitbitState => {
  switch (action.type) {
    case 'FETCHING_FITBIT_TOKEN_STARTED':
      return { ...state, locks: { getFitbitToken: true }, errors: { getFitbitToken: false } }
    case 'PERSIST_FITBIT_TOKEN':
      return { ...state, ...action.link, locks: { getFitbitToken: false } }
    case 'FETCHING_FITBIT_TOKEN_ERROR':
      // The former link stays: an error alone doesn't unlink the account.
      return { ...state, locks: { getFitbitToken: false }, errors: { getFitbitToken: true } }
    case 'CLEAR_FITBIT_AUTH_ERROR':
      return { ...state, errors: { getFitbitToken: false } }
    case 'LOGGING_FITBIT_FOOD_STARTING':
      return { ...state, logToFitbitStatus: LogToFitBitStatus.Pending }
    case 'LOGGING_FITBIT_FOOD_FINISHED':
      return { ...state, logToFitbitStatus: LogToFitBitStatus.Success }
    case 'LOGGING_FITBIT_FOOD_ERROR':
      return { ...state, logToFitbitStatus: LogToFitBitStatus.Error }
    case 'FITBIT_LOGOUT':
      // Takes away logToFitbitStatus too, as the initial state has none.
      return initialState
    default:
      return state
  }
}
