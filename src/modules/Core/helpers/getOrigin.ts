import { appHistory } from '@/helpers/navigation/appHistory'

interface Origin {
  pathname: string
  search?: string
}

/** The page that led to this one, with its query: a completed step returns there. */
export const getOrigin = () => {
  const { state } = appHistory.location
  const from = (state as { from?: Origin } | null)?.from
  return from ? from.pathname + (from.search ?? '') : '/'
}
