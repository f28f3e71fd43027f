import { useEffect } from 'react'
import { leaveTopDialog } from '@/components/hooks/leaveTopDialog'
import { device } from '@/helpers/device/device'
import { appHistory } from '@/helpers/navigation/appHistory'
import { getDeepLinkPath } from './getDeepLinkPath'

/** Follows the links that open the phone app, and the phone's own back button. */
export const useNativeAppEvents = () =>
  useEffect(() => {
    const stopLinks = device.onUrlOpen(url => {
      const path = getDeepLinkPath(url)
      if (path) appHistory.push(path)
    })
    const stopBack = device.onBackButton(() => {
      if (!leaveTopDialog()) appHistory.goBack()
    })
    return () => {
      stopLinks()
      stopBack()
    }
  }, [])
