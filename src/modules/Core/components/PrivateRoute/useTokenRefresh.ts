import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { renewAccessToken } from '@/helpers/fetch/renewAccessToken'
import type { AppDispatch } from '@/helpers/store/types'
import { getRefreshToken } from '@/helpers/tokens/getRefreshToken'
import { isLoggedIn } from '@/helpers/tokens/isLoggedIn'

const longestPauseSeconds = 5

/**
 * Renews a sign-in that has run out, and tries again until the back end has said yes or no.
 * True while that is going on. A refusal ends it with a logout.
 */
export const useTokenRefresh = () => {
  const dispatch = useDispatch<AppDispatch>()
  const [attempts, setAttempts] = useState(0)
  const refreshToken = isLoggedIn() ? null : getRefreshToken()

  useEffect(() => {
    if (!refreshToken) return
    const refresh = async () => {
      await renewAccessToken(dispatch, refreshToken)
      setAttempts(attempts + 1)
    }
    const timer = setTimeout(refresh, Math.min(attempts, longestPauseSeconds) * 1000)
    return () => clearTimeout(timer)
  }, [dispatch, refreshToken, attempts])

  return Boolean(refreshToken)
}
