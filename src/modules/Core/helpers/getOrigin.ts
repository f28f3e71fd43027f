import { isAppPath } from '@/helpers/links/isAppPath'
import { appHistory } from '@/helpers/navigation/appHistory'

interface Origin {
  pathname: string
  search?: string
  /** What that page had been handed itself. */
  state?: unknown
}

const readOrigin = () => (appHistory.location.state as { from?: Origin } | null)?.from

/** The page that led to this one, with its query: a completed step returns there. */
export const getOrigin = () => {
  const from = readOrigin()
  return isAppPath(from?.pathname) ? from.pathname + (from.search ?? '') : '/'
}

/** What that page needs to be as it was. */
export const getOriginState = () => readOrigin()?.state
