/*
 * Names the fields of the slice that are persisted and gives each the schema for its stored value.
 * They fall into three groups: what the back end answered, what the app notes itself, and what the
 * user is still writing. The drafts have their schemas here, tied to the draft types by
 * `satisfies`, while answers reuse the schemas by which they were first read.
 */
import { boolean, type GenericSchema, nonEmpty, number, object, pipe, string, union } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { recordOf } from '@/helpers/answers/recordOf'
import { text } from '@/helpers/answers/text'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { Site } from '@/modules/Core/types/Site'
import { PreferredLocation } from '@/modules/Core/types/UserContext'
import type { FollowUpDraft } from './FollowUpDraft'
import { RequestLocation } from './RequestLocation'
import { TemplatesAnswer } from './RequestTemplate'
import type { ServiceRequestDraft } from './ServiceRequestDraft'
import { ServiceRequestItem } from './ServiceRequestItem'
import type { ServiceRequestState } from './ServiceRequestState'
import { RequestTypesAnswer } from './ServiceRequestType'

/**
 * May be absent, since the state keeps drafts as `Partial`.
 */
const typed = maybe(string())
const rating = maybe(object({ id: string(), name: text }))

/**
 * Wants a schema for each key of a draft, optional ones too, because `keyof` takes no notice of
 * the `?`. A field that is added to a draft type thus fails to compile until it is listed here.
 * Only the keys are compared: that a schema fits the type of its field isn't checked.
 */
type Written<Draft> = Record<keyof Draft, GenericSchema>

const fileTraits = object({ name: string(), size: number(), type: string() })
// One that has not been read is lost with the page.
const attachments = maybe(listOf(object({ file: fileTraits, data: pipe(string(), nonEmpty()) })))

const followUp = {
  comment: typed,
  attachments,
  hadFiles: maybe(boolean()),
  sentAfter: maybe(number()),
  opinion: typed,
  siteId: typed,
  ratings: maybe(
    object({
      generalSentiment: rating,
      answerQualityRating: rating,
      efficiencyRating: rating,
      staffInteractionRating: rating,
    }),
  ),
} satisfies Written<FollowUpDraft>

/**
 * For `myLocation` the union takes the first schema that matches, so a place that fits both is
 * read as a `RequestLocation`. `sent` may lack `listedBefore`, which means that the list wasn't
 * known at the time; `settleSentRequests` leaves such a draft as it is.
 */
const newRequest = {
  isPreferredLocationCheckboxChecked: maybe(boolean()),
  myLocation: maybe(union([RequestLocation, PreferredLocation])),
  roomText: typed,
  buildingText: typed,
  site: typed,
  title: typed,
  description: typed,
  category: typed,
  phoneNumber: typed,
  raisedFor: maybe(object({ value: string(), label: text })),
  attachments,
  hadFiles: maybe(boolean()),
  sent: maybe(object({ listedBefore: maybe(listOf(string())) })),
} satisfies Written<ServiceRequestDraft>

/** Places are kept apart: a site has up to 20,000, and each change of the slice would take as long as they do. */
export const keptFields: KeptFields<ServiceRequestState> = {
  answers: {
    serviceRequests: listOf(ServiceRequestItem),
    templates: recordOf(TemplatesAnswer),
    requestTypes: RequestTypesAnswer.entries.serviceRequestTypes,
    requestTypesSiteId: string(),
    sites: listOf(Site),
  },
  own: { tutorials: object({ lastDisplayed: maybe(number()) }) },
  writing: { drafts: recordOf(object(followUp)), newRequests: recordOf(object(newRequest)) },
}
