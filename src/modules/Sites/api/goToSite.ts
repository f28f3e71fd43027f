import type { AsyncAction } from '@/helpers/store/types'
import { getUserContext } from '@/modules/Core/api/getUserContext'
import { selectSite } from './selectSite'

/** Makes a site the user's, and says whether they are there. */
export const goToSite =
  (siteId: string): AsyncAction<boolean> =>
  async dispatch => {
    const { ok = false, mayHaveArrived } = await dispatch(selectSite({ siteId }))
    if (!mayHaveArrived) return ok
    // Where only the answer was lost, the app would go on at the site that the user has left.
    const context = await dispatch(getUserContext())
    return context.ok === true && context.responseData?.site?.id === siteId
  }
