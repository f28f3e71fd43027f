import type { Site } from './Site'

export interface Contract {
  id: string
  code?: string
  name: string
}

export interface PreferredLanguage {
  /** The back end's identifier: `backLanguageId` of the interface languages. */
  id: string
  name?: string
  displayName?: string
  systemLanguage?: number
  languageCode: string
  lcid?: number
}

export interface PreferredLocation {
  id: string
  name: string
  title: string
  site?: { id: string; name: string } | null
}

/** Each one of `communicationPreferencesCodes`. */
export interface CommunicationPreferences {
  allowContent?: string
  allowOffers?: string
}

/** Names the user's theme, which is fetched on its own. */
export interface ThemeReference {
  id: string
  name: string
  lastModifiedOn?: string
}

export interface UserContext extends CommunicationPreferences {
  contactId: string
  firstName: string
  lastName: string
  email: string
  mobile?: string
  qrCode?: string
  dayOfBirth?: string
  contract: Contract | null
  /** Null until the user has chosen a site. */
  site: Site | null
  preferredLanguage: PreferredLanguage
  completedAppSetup?: boolean
  theme: ThemeReference | null
  preferredLocation?: PreferredLocation
}
