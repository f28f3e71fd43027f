import { useEffect } from 'react'
import { appHistory } from '@/helpers/navigation/appHistory'
import { orderMenuPrefix, pagePaths } from '../config'

/** The code of a place leads on by itself: on the way back, the plain list of menus takes its place. */
export const useBackNavigation = () => {
  useEffect(() => {
    const skipCode = () => {
      if (appHistory.location.pathname.includes(orderMenuPrefix)) {
        appHistory.replace(pagePaths.Module)
      }
    }
    window.addEventListener('popstate', skipCode)
    return () => window.removeEventListener('popstate', skipCode)
  }, [])
}
