import type { FitbitLink } from './FitbitLink'
import type { LogToFitBitStatus } from './LogToFitBitStatus'

/** Without a linked account, the fields of the link are empty. */
export interface FitbitState extends FitbitLink {
  locks: { getFitbitToken: boolean }
  errors: { getFitbitToken: boolean }
  /** Absent until something is logged. */
  logToFitbitStatus?: LogToFitBitStatus
}

declare module '@/helpers/store/types' {
  interface RootState {
    Fitbit?: FitbitState
  }
}
