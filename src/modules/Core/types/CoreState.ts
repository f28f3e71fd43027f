import type { Identity } from './Identity'
import type { LinkedNotification } from './InAppNotification'
import type { Acknowledgement, LegalDocument } from './LegalDocument'
import type { Site } from './Site'
import type { SiteService } from './SiteService'
import type { Theme } from './Theme'
import type {
  CommunicationPreferences,
  Contract,
  PreferredLanguage,
  PreferredLocation,
  ThemeReference,
} from './UserContext'

/**
 * Absent: not known yet. Null: the geography has no such document.
 * An id: that document waits for the user's consent. False: acknowledged.
 */
export type AcknowledgementFlag = string | false | null | undefined

export interface CoreAccess {
  termsOfUseToAcknowledge?: AcknowledgementFlag
  privacyPolicyToAcknowledge?: AcknowledgementFlag
  termsOfSaleToAcknowledge?: AcknowledgementFlag
  shouldSelectSiteContext?: boolean
}

export interface CoreContext {
  currentGeoCode?: string
  theme: Theme | null
  site: Site | null
  siteHasChanged?: boolean
}

export interface CoreUser {
  acknowledgements?: Acknowledgement[]
  contract: Contract | null
  preferredLanguage: PreferredLanguage
  theme: ThemeReference | null
  /** The e-mail address typed at login, or "guest_user". */
  username: string | null
  isGuest?: boolean
  contactId?: string
  firstName?: string
  lastName?: string
  email?: string
  mobile?: string
  qrCode?: string
  communicationPreferences?: CommunicationPreferences
  preferredLocation?: PreferredLocation
}

interface LegalDocuments {
  list?: LegalDocument[]
  /** The texts that have been read so far, by the document's id. */
  detailed: Record<string, string | undefined>
  fetchedAt?: Date
}

export interface CoreState {
  /** What the user still has to do. */
  access: CoreAccess
  context: CoreContext
  legalDocs: LegalDocuments
  errors: { convertingGuestToRegisteredUser?: string }
  notifications: LinkedNotification[]
  /** The same, with those whose closing the back end has yet to confirm. */
  unclosedNotifications: LinkedNotification[]
  services: { list: SiteService[] }
  /** The public sites that onboarding offers. */
  sites: { list: Site[] }
  user: CoreUser
  /** How the user name typed at login signs in; absent when that is not known. */
  identity?: Identity
  lastNotificationClose?: number
  /** Where the last password-reset mail went. */
  forgottenMail?: { email: string }
}

declare module '@/helpers/store/types' {
  interface RootState {
    Core: CoreState
  }
}
