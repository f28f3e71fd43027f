/*
 * Checks and types one message of a request. Schema and type share a name, so one import brings
 * both; an invalid flag reads as `false`, invalid attachments as none.
 */
import { boolean, fallback, type InferOutput, object } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { text } from '@/helpers/answers/text'
import { AttachmentRef } from './Attachment'

export const ServiceRequestMessage = object({
  description: text,
  createdBy: text,
  /** Else by somebody who takes care of the request. */
  isCreatedByUser: fallback(boolean(), false),
  createdOn: text,
  attachments: fallback(listOf(AttachmentRef), []),
})
export type ServiceRequestMessage = InferOutput<typeof ServiceRequestMessage>
