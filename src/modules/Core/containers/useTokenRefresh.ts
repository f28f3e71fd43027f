import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { renewAccessToken } from '@/helpers/fetch/renewAccessToken'
import type { AppDispatch } from '@/helpers/store/types'
import { getRefreshToken } from '@/helpers/tokens/getRefreshToken'
import { isLoggedIn } from '@/helpers/tokens/isLoggedIn'

const longestPauseSeconds = 5
/** After so many attempts in vain, whoever waits is told. */
const patience = 3

/**
 * Renews a sign-in that has run out, and tries again until the back end has said yes or no.
 * A refusal ends it with a logout.
 */
export const useTokenRefresh = () => {
  const dispatch = useDispatch<AppDispatch>()
  // A record, so that each outcome renders anew: the stored tokens tell nobody that they change.
  const [{ failures }, setOutcome] = useState({ failures: 0 })
  const refreshToken = isLoggedIn() ? null : getRefreshToken()
  // Whoever is at work stays there meanwhile: a page that goes takes along what was typed.
  const [isAtWork, setIsAtWork] = useState(false)
  if (!isAtWork && isLoggedIn()) setIsAtWork(true)
  const isWaiting = refreshToken !== null && !isAtWork

  useEffect(() => {
    if (!refreshToken) return
    const refresh = async () => {
      const isRenewed = await renewAccessToken(dispatch, refreshToken)
      setOutcome({ failures: isRenewed ? 0 : failures + 1 })
    }
    const timer = setTimeout(refresh, Math.min(failures, longestPauseSeconds) * 1000)
    return () => clearTimeout(timer)
  }, [dispatch, refreshToken, failures])

  return {
    isWaiting,
    hasFailed: isWaiting && failures >= patience,
    onRetry: () => setOutcome({ failures: 0 }),
  }
}
