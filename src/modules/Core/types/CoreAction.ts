/*
 * Defines the actions of the Core module from one table, in which the key is the action's type and
 * the value its payload. The union is derived from that table and then registered with the store's
 * own types, so a new action needs only a new entry here.
 */
import type { CoreAccess, CoreContext, CoreUser } from './CoreState'
import type { Identity } from './Identity'
import type { ImagePayload } from './ImagePayload'
import type { InAppNotification } from './InAppNotification'
import type { Acknowledgement, LegalDocument } from './LegalDocument'
import type { Site } from './Site'
import type { SiteService } from './SiteService'
import type { Theme } from './Theme'
import type { CommunicationPreferences, PreferredLocation } from './UserContext'

/** What each action brings along. */
interface Payloads {
  /**
   * All three may be missing: the session reducer then falls back on the user name it already
   * holds.
   */
  LOGGED_IN: { currentGeoCode?: string; username?: string; isGuest?: boolean }
  GEOGRAPHY_SET: { geoCode: string }
  USERNAME_SET: { username: string }
  IDENTITY_CONTEXT_FETCHED: { identityContext?: Identity }
  USER_CONTEXT_RETURNED: {
    user: Partial<CoreUser>
    context: Pick<CoreContext, 'site'>
    access: Pick<CoreAccess, 'shouldSelectSiteContext'>
  }
  USER_CONTEXT_UPDATE_ACCEPTED: { mobile?: string; preferredLocation?: PreferredLocation }
  /**
   * `object` adds no fields, so such an action consists of its type alone.
   */
  CLEAR_SITE_CONTEXT: object
  AVAILABLE_SERVICES_DEFINED: { services: SiteService[] }
  THEME_RETURNED: Theme
  COMMUNICATION_PREFERENCES_UPDATED: CommunicationPreferences
  FETCHING_AVAILABLE_SITES_FINISHED: { sites: Site[] }
  ALL_LEGAL_DOCUMENTS_RETURNED: { documents: LegalDocument[]; fetchedAt: Date }
  ONE_LEGAL_DOCUMENT_RETURNED: { id: string; data: string }
  ACKNOWLEDGMENTS_RETURNED: { acknowledgements: Acknowledgement[] }
  ACKNOWLEDGMENT_ACCEPTED: { documentId: string; documentTypeCode: number; acknowledgedOn: string }
  NOTIFICATIONS_RETURNED: { list: InAppNotification[] }
  CLOSE_NOTIFICATION_POSTING: { notificationId: string }
  CLOSE_NOTIFICATION_POSTED: { notificationId: string; lastNotificationClose: number }
  CLOSE_NOTIFICATION_FAILED: { notificationId: string }
  CONVERT_GUEST_TO_REGISTERED_USER_ERROR: { errorMessage?: string }
  SEND_FORGOTTEN_EMAIL_SUCCESS: { email: string }
  CLEAR_ERRORS: object
  IMAGE_RETURNED: { id: string; imgInfo: ImagePayload; src: string }
  LOGOUT: object
  SESSION_ENDED: object
  RESET_STATE: object
}

/**
 * Makes one member for each key, then indexes by all keys to get their union. USERNAME_SET, for
 * one, becomes `{ type: 'USERNAME_SET' } & { username: string }`, so a switch on `type` narrows
 * the payload too.
 */
export type CoreAction = {
  [Type in keyof Payloads]: { type: Type } & Payloads[Type]
}[keyof Payloads]

/**
 * Merges with the interface declared in that module, where the key has to match the one used for
 * `RootState`.
 */
declare module '@/helpers/store/types' {
  interface Actions {
    Core: CoreAction
  }
}
