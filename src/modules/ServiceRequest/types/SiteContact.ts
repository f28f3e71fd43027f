/*
 * Describes the answer with the people to choose from: the list sits under `data`, and an entry is
 * valid only with a string as its `contactid`.
 */
import { type InferOutput, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { text } from '@/helpers/answers/text'

/** Somebody for whom a request may be made. */
const SiteContact = object({
  contactid: string(),
  firstname: text,
  lastname: text,
  emailaddress1: text,
})
export type SiteContact = InferOutput<typeof SiteContact>

export const ContactsAnswer = object({ data: listOf(SiteContact) })
export type ContactsAnswer = InferOutput<typeof ContactsAnswer>
