import { device } from '@/helpers/device/device'
import { isExternalLink } from '@/helpers/links/isExternalLink'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AsyncAction } from '@/helpers/store/types'
import { setUserRegionCode } from '../../actions/setUserRegionCode'
import { expectedReturn } from './expectedReturn'
import { getSSOCallbackUrl } from './getSSOCallbackUrl'
import { getSSOReturnUrl } from './getSSOReturnUrl'

/** Takes somebody to their organisation's sign-in page and, on a phone, back again. */
export const invokeSSORedirect =
  (tokenUrl: string, username: string, geocode: string): AsyncAction<void> =>
  async dispatch => {
    if (!isExternalLink({ to: tokenUrl })) return
    const callbackUrl = getSSOCallbackUrl(username, geocode)
    await dispatch(setUserRegionCode({ username, regionCode: geocode, callbackUrl }))
    expectedReturn.remember(username)
    await device.openInAppBrowser(tokenUrl, {
      loadstart: url => {
        if (!url.includes('token-idp')) return
        device.closeInAppBrowser()
        appHistory.push(getSSOReturnUrl(username, geocode))
      },
    })
  }
