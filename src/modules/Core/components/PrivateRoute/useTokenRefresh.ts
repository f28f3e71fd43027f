import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { AppDispatch } from '@/helpers/store/types'
import { isLoggedIn } from '@/helpers/tokens/isLoggedIn'
import { refreshAccessToken } from '../../actions/refreshAccessToken'

const longestPauseSeconds = 5

/**
 * Renews a sign-in that has run out, and tries again until the back end has said yes or no.
 * True while that is going on. A refused refresh token is forgotten, which ends it.
 */
export const useTokenRefresh = () => {
  const dispatch = useDispatch<AppDispatch>()
  const [attempts, setAttempts] = useState(0)
  const refreshToken = isLoggedIn() ? null : localStorage.getItem('refreshToken')

  useEffect(() => {
    if (!refreshToken) return
    const refresh = async () => {
      await dispatch(refreshAccessToken({ refresh_token: refreshToken }))
      setAttempts(attempts + 1)
    }
    const timer = setTimeout(refresh, Math.min(attempts, longestPauseSeconds) * 1000)
    return () => clearTimeout(timer)
  }, [dispatch, refreshToken, attempts])

  return Boolean(refreshToken)
}
