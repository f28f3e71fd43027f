/*
 * Holds the state of the linked account, the actions on it and the reducer that joins the two, and
 * makes both types known to the store. Token requests move through the lock and the error flag,
 * the logging of a dish through its status. What is listed for keeping is the link alone, without
 * the flags and the status.
 */
import { number, string } from 'valibot'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import type { FitbitLink } from './types/FitbitLink'
import { LogToFitBitStatus } from './types/LogToFitBitStatus'

/** Without a linked account, the fields of the link are empty. */
interface FitbitState extends FitbitLink {
  /**
   * The reducer only records the lock; whoever starts a request has to look at it.
   */
  locks: { getFitbitToken: boolean }
  errors: { getFitbitToken: boolean }
  /** Absent until something is logged. */
  logToFitbitStatus?: LogToFitBitStatus
}

/** A refresh token works once: what one window has got in its place is for all of them. */
export const keptFields: KeptFields<FitbitState> = {
  own: {
    accessToken: string(),
    expiresAt: number(),
    refreshToken: string(),
    userId: string(),
    fullName: string(),
  },
}

type FitbitAction =
  | { type: 'FETCHING_FITBIT_TOKEN_STARTED' }
  | { type: 'PERSIST_FITBIT_TOKEN'; link: FitbitLink }
  | { type: 'FETCHING_FITBIT_TOKEN_ERROR' }
  | { type: 'CLEAR_FITBIT_AUTH_ERROR' }
  | { type: 'LOGGING_FITBIT_FOOD_STARTING' }
  | { type: 'LOGGING_FITBIT_FOOD_FINISHED' }
  | { type: 'LOGGING_FITBIT_FOOD_ERROR' }
  | { type: 'FITBIT_LOGOUT' }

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
      // A new attempt wipes the error of the one before.
      return { ...state, locks: { getFitbitToken: true }, errors: { getFitbitToken: false } }
    case 'PERSIST_FITBIT_TOKEN':
      // The type asks for a whole link, so no field of a former account is left behind.
      return { ...state, ...action.link, locks: { getFitbitToken: false } }
    case 'FETCHING_FITBIT_TOKEN_ERROR':
      // The tokens stay as they were; only the flags change.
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
      return initialState
    default:
      // The same object goes back, so a comparison by identity sees no change.
      return state
  }
}

declare module '@/helpers/store/types' {
  interface Actions {
    Fitbit: FitbitAction
  }

  // Optional, so readers must allow for a store without this state.
  interface RootState {
    Fitbit?: FitbitState
  }
}
