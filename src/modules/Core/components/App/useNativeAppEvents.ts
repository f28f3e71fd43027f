import { useEffect } from 'react'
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
    const stopBack = device.onBackButton(appHistory.goBack)
    return () => {
      stopLinks()
      stopBack()
    }
  }, [])
