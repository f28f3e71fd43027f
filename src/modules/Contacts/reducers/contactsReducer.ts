/*
 * Files each successful contacts answer under its site, replacing that site's former list and
 * leaving the other sites' lists alone.
 */
import type { ContactsAction } from '../types/ContactsAction'
import type { ContactsState } from '../types/ContactsState'

const initialState: ContactsState = { contacts: {} }

export const contactsReducer = (state = initialState, action: ContactsAction): ContactsState => {
  if (action.type !== 'CONTACTS_SUCCESS') return state
  const { siteId, contacts } = action
  return { contacts: { ...state.contacts, [siteId]: contacts } }
}
