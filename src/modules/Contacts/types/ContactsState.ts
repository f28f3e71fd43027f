import type { ContactItem } from './ContactItem'

export interface ContactsState {
  /** By site, in the order of the last answer. */
  contacts: Record<string, ContactItem[]>
}

declare module '@/helpers/store/types' {
  interface RootState {
    Contacts?: ContactsState
  }
}
