import { device } from '@/helpers/device/device'
import type { ApiResult } from '@/helpers/fetch/types'
import { isExternalLink } from '@/helpers/links/isExternalLink'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AsyncAction } from '@/helpers/store/types'
import { withTimeLimit } from '@/helpers/timers/withTimeLimit'
import { setUserRegionCode } from '../../actions/setUserRegionCode'
import { getSSOCallbackUrl } from './getSSOCallbackUrl'
import { openProvider } from './openProvider'

/** Longer than a browser takes to leave the app. */
const secondsToOpen = 15

interface ProviderUser {
  username: string
  geocode: string
  /** The provider's sign-in page. */
  tokenUrl: string | undefined
}

/**
 * Has somebody log in at their organisation instead of on the login page. The result is that of
 * the back end's consent, without which the provider stays closed.
 */
export const loginAtProvider =
  ({
    username,
    geocode,
    tokenUrl,
  }: ProviderUser): AsyncAction<Pick<ApiResult<unknown>, 'ok' | 'responseStatus'>> =>
  async dispatch => {
    if (!isExternalLink({ to: tokenUrl })) return { ok: false }
    const result = await dispatch(
      setUserRegionCode({
        username,
        regionCode: geocode,
        callbackUrl: getSSOCallbackUrl(username, geocode),
        isMobile: device.isNative,
      }),
    )
    if (!result.ok) return result
    const visit = openProvider({
      address: `${tokenUrl}&username=${encodeURIComponent(username)}`,
      username,
      geocode,
      event: 'loadstop',
      onReturn: appHistory.replace,
    })
    // A phone may be unable to show it, and not say so: the form would wait for ever.
    const isOpen = await withTimeLimit(
      secondsToOpen,
      visit.then(() => true),
    )
    return isOpen ? result : { ok: false }
  }
