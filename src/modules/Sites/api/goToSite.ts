import type { ApiResult } from '@/helpers/fetch/types'
import type { AsyncAction } from '@/helpers/store/types'
import { getUserContext } from '@/modules/Core/api/getUserContext'
import { selectSite } from './selectSite'

/** Makes a site the user's, and says whether they are there, as a call does. */
export const goToSite =
  (siteId: string): AsyncAction<ApiResult<unknown>> =>
  async dispatch => {
    const result = await dispatch(selectSite({ siteId }))
    if (!result.mayHaveArrived) return result
    // Where only the answer was lost, the app would go on at the site that the user has left.
    const context = await dispatch(getUserContext())
    return context.ok && context.responseData?.site?.id === siteId ? { ok: true } : result
  }
