import { useEffect } from 'react'
import { pagePaths } from '../../config/pagePaths'

/**
 * Whoever signs out in one window has left them all. Otherwise this one would go on showing the
 * user, and send what is done there in the name of the next one.
 */
export const useLogoutElsewhere = () =>
  useEffect(() => {
    const leave = ({ key, newValue }: StorageEvent) => {
      if (key === 'accessToken' && newValue === null) window.location.replace(pagePaths.Home)
    }
    window.addEventListener('storage', leave)
    return () => window.removeEventListener('storage', leave)
  }, [])
