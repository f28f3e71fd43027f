import { useEffect } from 'react'
import { leaveTopDialog } from '@/components/hooks/leaveTopDialog'
import { device } from '@/helpers/device/device'
import { appHistory } from '@/helpers/navigation/appHistory'
import { hasSession } from '@/helpers/tokens/hasSession'
import { pagePaths } from '../../config/pagePaths'
import { getDeepLinkPath } from './getDeepLinkPath'

/** Follows the links that open the phone app, and the phone's own back button. */
export const useNativeAppEvents = () =>
  useEffect(() => {
    const stopLinks = device.onUrlOpen(url => {
      const path = getDeepLinkPath(url)
      if (path) appHistory.push(path)
    })
    const stopBack = device.onBackButton(canGoBack => {
      if (leaveTopDialog()) return
      // Behind the login page lies at most what the last user did.
      const isEntrance = appHistory.location.pathname === pagePaths.Login && !hasSession()
      if (canGoBack && !isEntrance) appHistory.goBack()
      else device.minimize?.()
    })
    return () => {
      stopLinks()
      stopBack()
    }
  }, [])
