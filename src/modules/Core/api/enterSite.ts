import { isSameId } from '@/helpers/records/findById'
import type { AsyncAction } from '@/helpers/store/types'
import { waitSeconds } from '@/helpers/timers/waitSeconds'
import { forThisUser } from '@/helpers/tokens/forThisUser'
import { clearSiteContext } from './clearSiteContext'
import { getUserContext } from './getUserContext'

/** Shows the user's new site, with all that comes with it; false when that could not be read. */
export const enterSite =
  (siteId: string): AsyncAction<boolean> =>
  async dispatch => {
    dispatch(clearSiteContext())
    const { ok, responseData } = await dispatch(getUserContext())
    if (!ok) return false
    if (isSameId(responseData?.site?.id ?? '', siteId)) return true
    // The back end takes a moment before it names the new site.
    await forThisUser(waitSeconds(2))
    dispatch(clearSiteContext())
    await dispatch(getUserContext())
    return true
  }
