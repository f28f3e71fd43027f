/*
 * Describes the contacts answer as valibot schemas and infers the TypeScript types from them, so
 * that a change to a schema changes its type as well.
 */
import { type InferOutput, object, string } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { maybe } from '@/helpers/answers/maybe'
import { text } from '@/helpers/answers/text'

/** A person or a desk. */
const ContactItem = object({
  id: string(),
  name: text,
  phone: maybe(string()),
  email: maybe(string()),
})
export type ContactItem = InferOutput<typeof ContactItem>

export const ContactsAnswer = object({ siteContacts: listOf(ContactItem) })
export type ContactsAnswer = InferOutput<typeof ContactsAnswer>
