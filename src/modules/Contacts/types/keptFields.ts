/*
 * Describes the contacts to be kept as a record of lists, using the list schema of the answer.
 */
import { recordOf } from '@/helpers/answers/recordOf'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { ContactsAnswer } from './ContactItem'
import type { ContactsState } from './ContactsState'

export const keptFields: KeptFields<ContactsState> = {
  answers: { contacts: recordOf(ContactsAnswer.entries.siteContacts) },
}
