import { getSiteId } from '@/helpers/core/getSiteId'
import type { ApiResult } from '@/helpers/fetch/types'
import { isSameId } from '@/helpers/records/findById'
import type { AsyncAction } from '@/helpers/store/types'
import { getUserContext } from '@/modules/Core/api/getUserContext'
import { selectSite } from './selectSite'

/** Makes a site the user's, and says whether they are there, as a call does. */
export const goToSite =
  (siteId: string): AsyncAction<ApiResult<unknown>> =>
  async dispatch => {
    const result = await dispatch(selectSite({ siteId }))
    // Where only the answer was lost, the app would go on at the site that the user has left.
    if (result.mayHaveArrived) await dispatch(getUserContext())
    else if (!result.ok) return result
    return isSameId(getSiteId() ?? '', siteId) ? { ok: true } : { mayHaveArrived: true }
  }
