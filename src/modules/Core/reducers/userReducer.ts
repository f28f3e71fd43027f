/*
 * Merges what the back end tells about the user into `user`, `context` and `access`, while keeping
 * what only the client knows. The user context comes first and decides whether notifications and
 * theme still apply; a theme, preferences or an accepted update then fill in their own part.
 */
import type { CoreAction } from '../types/CoreAction'
import type { CoreState } from '../types/CoreState'

/** The signed-in user and their site. */
export const userReducer = (state: CoreState, action: CoreAction): CoreState => {
  const { context, user } = state
  switch (action.type) {
    case 'USER_CONTEXT_RETURNED': {
      // No site before and none now compares undefined with undefined, which is no change. The
      // first site after none does count as one, and empties both notification lists.
      const siteHasChanged = action.context.site?.id !== context.site?.id
      return {
        ...state,
        ...(siteHasChanged && {
          notifications: [],
          unclosedNotifications: [],
          lastNotificationClose: undefined,
        }),
        access: { ...state.access, ...action.access },
        user: { ...user, ...action.user, username: user.username },
        context: {
          currentGeoCode: context.currentGeoCode,
          theme: context.theme?.id === action.user.theme?.id ? context.theme : null,
          ...action.context,
          siteHasChanged,
        },
      }
    }
    case 'USER_CONTEXT_UPDATE_ACCEPTED': {
      // An empty number counts as none, so the old one stays.
      const mobile = action.mobile || user.mobile
      if (!action.preferredLocation) return { ...state, user: { ...user, mobile } }
      // A location that names no site gets the current one; null becomes undefined, as the type
      // knows only an absent site.
      const { id, name, title, site = context.site ?? undefined } = action.preferredLocation
      return { ...state, user: { ...user, mobile, preferredLocation: { id, name, title, site } } }
    }
    case 'COMMUNICATION_PREFERENCES_UPDATED': {
      const { allowContent, allowOffers } = action
      return {
        ...state,
        user: { ...user, communicationPreferences: { allowContent, allowOffers } },
      }
    }
    case 'THEME_RETURNED': {
      const { id, name, settings } = action
      return { ...state, context: { ...context, theme: { id, name, settings } } }
    }
    case 'CLEAR_SITE_CONTEXT':
      return { ...state, context: { ...context, site: null } }
    default:
      return state
  }
}
