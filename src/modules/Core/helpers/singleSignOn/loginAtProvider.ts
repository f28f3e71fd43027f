import { device } from '@/helpers/device/device'
import type { ApiResult } from '@/helpers/fetch/types'
import { isExternalLink } from '@/helpers/links/isExternalLink'
import { appHistory } from '@/helpers/navigation/appHistory'
import type { AsyncAction } from '@/helpers/store/types'
import { setUserRegionCode } from '../../actions/setUserRegionCode'
import { getSSOCallbackUrl } from './getSSOCallbackUrl'
import { openProvider } from './openProvider'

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
    if (result.ok) {
      await openProvider({
        address: `${tokenUrl}&username=${encodeURIComponent(username)}`,
        username,
        geocode,
        event: 'loadstop',
        onReturn: appHistory.replace,
      })
    }
    return result
  }
