import { device } from '@/helpers/device/device'
import type { BrowserListeners } from '@/helpers/device/types'
import { settings } from '@/helpers/settings/settings'
import { pagePaths } from '../../config/pagePaths'
import { expectedReturn } from './expectedReturn'
import { getSSOReturnUrl } from './getSSOReturnUrl'

interface ProviderVisit {
  address: string
  username: string
  geocode: string
  /** What the phone's browser view tells of when the provider has let the user pass. */
  event: keyof Pick<BrowserListeners, 'loadstart' | 'loadstop'>
  onReturn: (path: string) => void
}

/** Shows the sign-in page of somebody's organisation, from which a browser comes back by itself. */
export const openProvider = ({ address, username, geocode, event, onReturn }: ProviderVisit) => {
  expectedReturn.remember(username)
  return device.openInAppBrowser(address, {
    [event]: (url: string) => {
      // An iPhone doesn't tell of a page that only leads on to the next one.
      if (!url.includes('token-idp') && !url.startsWith(settings.HOST + pagePaths.Idp)) return
      device.closeInAppBrowser()
      onReturn(getSSOReturnUrl(username, geocode))
    },
  })
}
