import { useEffect } from 'react'
import { session } from '@/helpers/tokens/session'
import { pagePaths } from '../../config/pagePaths'

/**
 * Whoever signs out in one window has left them all, and so has a user whose place another one has
 * taken. Otherwise this window would go on showing them, and send what is done there in the name of
 * the next one.
 */
export const useUserElsewhere = () =>
  useEffect(() => {
    const leave = ({ key, newValue }: StorageEvent) => {
      const hasLeft = key === 'accessToken' && newValue === null
      if (hasLeft || session.isTakenOver()) window.location.replace(pagePaths.Home)
    }
    window.addEventListener('storage', leave)
    return () => window.removeEventListener('storage', leave)
  }, [])
