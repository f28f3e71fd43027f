/*
 * Describes the part of the Core state that is kept between visits, as one schema for each kept
 * field. It reuses the entries of the answer schemas, so a field added to an answer there is
 * mostly known here too, and adds what the reducers put in themselves, such as `siteHasChanged` or
 * the linked item of a notification.
 */
import {
  boolean,
  date,
  literal,
  nullable,
  nullish,
  number,
  object,
  picklist,
  string,
  union,
} from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { recordOf } from '@/helpers/answers/recordOf'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import type { CoreState } from './CoreState'
import { InAppNotification } from './InAppNotification'
import { AcknowledgementsAnswer, LegalDocumentsAnswer } from './LegalDocument'
import { Site } from './Site'
import { AvailableServicesAnswer } from './SiteService'
import { Theme } from './Theme'
import { UserContext } from './UserContext'

/**
 * Lets through the four forms of `AcknowledgementFlag`: an id, false, null and undefined. True is
 * not among them.
 */
const flag = nullish(union([string(), literal(false)]))
const word = maybe(string())

/**
 * Spreads the entries of the answer because `LinkedNotification` is only a type, with no schema to
 * reuse. The three names must match `LinkedEntity`.
 */
const notifications = listOf(
  object({
    ...InAppNotification.entries,
    objectId: word,
    linkedEntity: maybe(picklist(['Content', 'Event', 'Survey'])),
  }),
)

/**
 * The user context carries these flat, but the store nests the two preferences under
 * `communicationPreferences` and puts the site in `context`. Taking them out here leaves in `user`
 * just what the store's user holds directly.
 */
const { allowContent, allowOffers, site, ...user } = UserContext.entries

/** What became of a call, and what was typed on the way in, belong to one visit. */
export const keptFields: KeptFields<CoreState> = {
  answers: {
    access: object({
      termsOfUseToAcknowledge: flag,
      privacyPolicyToAcknowledge: flag,
      termsOfSaleToAcknowledge: flag,
    }),
    context: object({
      currentGeoCode: word,
      theme: nullable(Theme),
      site,
      siteHasChanged: maybe(boolean()),
    }),
    legalDocs: object({
      list: maybe(LegalDocumentsAnswer.entries.documents),
      detailed: recordOf(string()),
      fetchedAt: maybe(date()),
    }),
    notifications,
    unclosedNotifications: notifications,
    services: object({ list: AvailableServicesAnswer.entries.availableServices }),
    sites: object({ list: listOf(Site) }),
    user: object({
      ...user,
      // Unknown until the user context has come.
      contactId: word,
      username: nullable(string()),
      isGuest: maybe(boolean()),
      acknowledgements: maybe(AcknowledgementsAnswer.entries.acknowledgements),
      communicationPreferences: maybe(object({ allowContent, allowOffers })),
    }),
    lastNotificationClose: number(),
  },
}
