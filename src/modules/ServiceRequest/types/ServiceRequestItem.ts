import { boolean, fallback, type InferOutput, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'
import { AttachmentRef } from './Attachment'
import { ServiceRequestMessage } from './ServiceRequestMessage'

const Place = object({ id: text, name: text })

const common = {
  referenceNumber: text,
  displayTitle: text,
  createdOn: text,
  /** The year 1 when nothing has changed yet. */
  modifiedOn: text,
  building: maybe(Place),
  floor: maybe(Place),
}

const ListEntry = object({
  ...common,
  id: string(),
  currentStatus: maybe(string()),
  isFeedbackSubmitted: fallback(boolean(), false),
})

const messages = listOf(ServiceRequestMessage)
const images = listOf(AttachmentRef)

const detailed = {
  wing: maybe(Place),
  room: maybe(Place),
  property: maybe(Place),
  site: maybe(Place),
  /** The person affected, where that is not the user. */
  raisedFor: maybe(object({ contactId: text, firstName: text, lastName: text })),
}

const ServiceRequestDetails = object({
  ...common,
  ...detailed,
  status: maybe(string()),
  /** Plain text, in which characters may be written as in HTML. */
  description: text,
  messages: fallback(messages, []),
  images: fallback(images, []),
})

export const ServiceRequestsAnswer = object({ serviceRequests: listOf(ListEntry) })
export type ServiceRequestsAnswer = InferOutput<typeof ServiceRequestsAnswer>

export const ServiceRequestAnswer = object({ serviceRequest: ServiceRequestDetails })
export type ServiceRequestAnswer = InferOutput<typeof ServiceRequestAnswer>

/** A request. What only its details tell is absent until they have been read. */
export const ServiceRequestItem = object({
  ...common,
  ...detailed,
  id: string(),
  currentStatus: maybe(string()),
  description: maybe(string()),
  messages: maybe(messages),
  images: maybe(images),
  /** The details don't know it. */
  isFeedbackSubmitted: maybe(boolean()),
  /** The person affected, as long as the back end doesn't list the request; empty for the user. */
  raisedForId: maybe(string()),
  /** Until then, too: the requests of the same title that were there before it. */
  listedBefore: maybe(listOf(string())),
})
export type ServiceRequestItem = InferOutput<typeof ServiceRequestItem>
