/*
 * Tells the back end the region and the callback address, and then opens the provider's page. The
 * same username and geocode go into both steps, so the announced address and the path taken on
 * return agree.
 */
import { isExternalLink } from '@/helpers/links/isExternalLink'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AsyncAction } from '@/helpers/store/types'
import { setUserRegionCode } from '../../actions/setUserRegionCode'
import { getSSOCallbackUrl } from './getSSOCallbackUrl'
import { openProvider } from './openProvider'

/** Takes somebody to their organisation's sign-in page and, on a phone, back again. */
export const invokeSSORedirect =
  (tokenUrl: string, username: string, geocode: string): AsyncAction<void> =>
  async dispatch => {
    // Anything but an external link ends it here, before a request is sent or a departure
    // remembered.
    if (!isExternalLink({ to: tokenUrl })) return
    const callbackUrl = getSSOCallbackUrl(username, geocode)
    await dispatch(setUserRegionCode({ username, regionCode: geocode, callbackUrl }))
    await openProvider({
      address: tokenUrl,
      username,
      geocode,
      event: 'loadstart',
      onReturn: appHistory.push,
    })
  }
