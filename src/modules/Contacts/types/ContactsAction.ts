/*
 * Types the one contacts action and registers it with the store's actions.
 */
import type { ContactItem } from './ContactItem'

export type ContactsAction = { type: 'CONTACTS_SUCCESS'; siteId: string; contacts: ContactItem[] }

declare module '@/helpers/store/types' {
  interface Actions {
    Contacts: ContactsAction
  }
}
