import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { getAvailableServices } from '../actions/getAvailableServices'
import { getNotifications } from '../actions/getNotifications'
import { showTheme } from '../actions/showTheme'
import { syncLanguage } from '../actions/syncLanguage'
import { buildServices } from '../helpers/buildServices'
import { mockResponse } from '../mockResponse'
import { UserContext } from '../types/UserContext'
import { returnUserContext } from './returnUserContext'

interface Options {
  /** Becomes the user's language at the back end. */
  currentLanguageCode?: string
}

/** Resolves only when all that depends on the user is there: services, notifications, theme. */
export const getUserContext = createApiAction<Options, UserContext>({
  argConfig: { currentLanguageCode: {} },
  preRequest: mainApi('GET', '/v2/user/context'),
  lockAction: { type: 'USER_CONTEXT_FETCHING' },
  releaseAction: { type: 'USER_CONTEXT_FETCHED' },
  answer: UserContext,
  then: {
    200: async (userContext, dispatch, { currentLanguageCode }) => {
      const { site, theme, preferredLanguage } = userContext
      dispatch({ type: 'USER_CONTEXT_FETCHED' })
      dispatch(returnUserContext(userContext))
      dispatch({ type: 'AVAILABLE_SERVICES_DEFINED', services: buildServices })
      if (site?.id) await dispatch(getAvailableServices({ siteId: site.id }))
      await dispatch(getNotifications())
      if (!(await dispatch(showTheme(theme)))) return
      await dispatch(syncLanguage(preferredLanguage, currentLanguageCode))
    },
    other: failWith('Error fetching user context'),
  },
  mock: mockResponse.getUserContext,
})
