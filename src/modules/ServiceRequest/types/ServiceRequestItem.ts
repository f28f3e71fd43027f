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

const ServiceRequestDetails = object({
  ...common,
  status: maybe(string()),
  /** Plain text, in which characters may be written as in HTML. */
  description: text,
  wing: maybe(Place),
  room: maybe(Place),
  property: maybe(Place),
  site: maybe(Place),
  messages: fallback(listOf(ServiceRequestMessage), []),
  images: fallback(listOf(AttachmentRef), []),
  /** The person affected, where that is not the user. */
  raisedFor: maybe(object({ contactId: text, firstName: text, lastName: text })),
})
type ServiceRequestDetails = InferOutput<typeof ServiceRequestDetails>

export const ServiceRequestsAnswer = object({ serviceRequests: listOf(ListEntry) })
export type ServiceRequestsAnswer = InferOutput<typeof ServiceRequestsAnswer>

export const ServiceRequestAnswer = object({ serviceRequest: ServiceRequestDetails })
export type ServiceRequestAnswer = InferOutput<typeof ServiceRequestAnswer>

type ListEntry = InferOutput<typeof ListEntry>

/** A request. What only its details tell is absent until they have been read. */
export interface ServiceRequestItem
  extends Omit<ListEntry, 'isFeedbackSubmitted'>,
    Partial<Omit<ServiceRequestDetails, keyof typeof common | 'status'>> {
  /** The details don't know it. */
  isFeedbackSubmitted?: boolean
  /** The person affected, as long as the back end doesn't list the request; empty for the user. */
  raisedForId?: string
}
