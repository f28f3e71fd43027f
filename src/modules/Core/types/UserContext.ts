import { fallback, type InferOutput, nullable, object, string } from 'valibot'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'
import { ActiveSite } from './Site'

const Contract = object({ id: string(), name: text })
export type Contract = InferOutput<typeof Contract>

const PreferredLanguage = object({
  /** The back end's identifier: `backLanguageId` of the interface languages. */
  id: text,
  languageCode: text,
})
export type PreferredLanguage = InferOutput<typeof PreferredLanguage>

export const PreferredLocation = object({
  id: string(),
  name: text,
  title: text,
  site: maybe(object({ id: string(), name: text })),
})
export type PreferredLocation = InferOutput<typeof PreferredLocation>

/** Names the user's theme, which is fetched on its own. */
const ThemeReference = object({ id: text, name: text })
export type ThemeReference = InferOutput<typeof ThemeReference>

/** Each one of `communicationPreferencesCodes`. */
const preferences = { allowContent: maybe(string()), allowOffers: maybe(string()) }
const CommunicationPreferences = object(preferences)
export type CommunicationPreferences = InferOutput<typeof CommunicationPreferences>

export const UserContext = object({
  ...preferences,
  contactId: string(),
  firstName: text,
  lastName: text,
  email: text,
  mobile: maybe(string()),
  qrCode: maybe(string()),
  // One without an id is none: then the user chooses.
  contract: fallback(nullable(Contract), null),
  /** Null until the user has chosen a site. */
  site: fallback(nullable(ActiveSite), null),
  preferredLanguage: fallback(PreferredLanguage, { id: '', languageCode: '' }),
  theme: fallback(nullable(ThemeReference), null),
  preferredLocation: maybe(PreferredLocation),
})
export type UserContext = InferOutput<typeof UserContext>
