import { AppCache } from '@/helpers/cache/AppCache'
import { getSiteId } from '@/helpers/core/getSiteId'
import type { AsyncAction } from '@/helpers/store/types'
import { getAvailableServices } from '../actions/getAvailableServices'
import { getNotifications } from '../actions/getNotifications'
import { showTheme } from '../actions/showTheme'
import { buildServices } from '../helpers/buildServices'
import type { UserContext } from '../types/UserContext'

/**
 * Takes over what the back end knows of the user, and has what depends on it brought up to date:
 * services, notifications, theme. False when the theme could not be had.
 */
export const returnUserContext =
  ({ allowContent, allowOffers, site, ...userContext }: UserContext): AsyncAction<boolean> =>
  async (dispatch, getState) => {
    const isNewSite = site?.id !== getSiteId()
    if (isNewSite) AppCache.flush()
    dispatch({
      type: 'USER_CONTEXT_RETURNED',
      user: {
        // Not every call that tells the context tells it too.
        qrCode: userContext.qrCode ?? getState().Core.user.qrCode,
        contactId: userContext.contactId,
        firstName: userContext.firstName,
        lastName: userContext.lastName,
        email: userContext.email,
        mobile: userContext.mobile,
        preferredLanguage: userContext.preferredLanguage,
        communicationPreferences: { allowContent, allowOffers },
        preferredLocation: userContext.preferredLocation,
        contract: userContext.contract,
        theme: userContext.theme,
      },
      context: { site },
      access: { shouldSelectSiteContext: !site },
    })
    const { ok } = site ? await dispatch(getAvailableServices({ siteId: site.id })) : {}
    // Those of the former site stay until then: a page that is open may go by their options.
    if (!site || (isNewSite && !ok)) {
      dispatch({ type: 'AVAILABLE_SERVICES_DEFINED', services: buildServices })
    }
    await dispatch(getNotifications())
    return dispatch(showTheme(userContext.theme))
  }
