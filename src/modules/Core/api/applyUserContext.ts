import type { AsyncAction } from '@/helpers/store/types'
import { getAvailableServices } from '../actions/getAvailableServices'
import { showTheme } from '../actions/showTheme'
import type { UserContext } from '../types/UserContext'
import { returnUserContext } from './returnUserContext'

/**
 * Takes over a user context that came as the answer of another call, with what the user's site
 * offers and its colours. Unlike `getUserContext` it leaves the page in place meanwhile.
 */
export const applyUserContext =
  (userContext: UserContext): AsyncAction<void> =>
  async (dispatch, getState) => {
    const { context, user } = getState().Core
    const { site, theme, qrCode = user.qrCode } = userContext
    dispatch(returnUserContext({ ...userContext, qrCode }))
    if (site && site.id !== context.site?.id) {
      await dispatch(getAvailableServices({ siteId: site.id }))
    }
    await dispatch(showTheme(theme))
  }
