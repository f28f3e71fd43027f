/*
 * Fetches a site's contacts and keeps them in the Redux store by site. A 200 answer is dispatched
 * together with the site id from the request, and the reducer files the list under that id. The
 * declarations at the end make the action and the slice known to the typed store.
 */
import { recordOf } from '@/helpers/answers/recordOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { mockResponse } from './mockResponse'
import { type ContactItem, ContactsAnswer } from './types/ContactItem'

interface ContactsState {
  /** By site, in the order of the last answer. */
  contacts: Record<string, ContactItem[]>
}

/**
 * Reuses the schema of the answer's list, so that kept and fetched contacts follow one
 * description.
 */
export const keptFields: KeptFields<ContactsState> = {
  answers: { contacts: recordOf(ContactsAnswer.entries.siteContacts) },
}

interface ContactsAction {
  type: 'CONTACTS_SUCCESS'
  siteId: string
  contacts: ContactItem[]
}

export const getAll = createApiAction<{ siteId: string }, ContactsAnswer>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/site/contacts'),
  answer: ContactsAnswer,
  then: {
    200: ({ siteContacts }, dispatch, { siteId }) =>
      dispatch({ type: 'CONTACTS_SUCCESS', siteId, contacts: siteContacts }),
    other: failWith('Error fetching contacts'),
  },
  mock: mockResponse.getAll,
})

const initialState: ContactsState = { contacts: {} }

export const contactsReducer = (state = initialState, action: ContactsAction): ContactsState => {
  switch (action.type) {
    case 'CONTACTS_SUCCESS': {
      const { siteId, contacts } = action
      // Copies both levels instead of changing them: a second answer for site A replaces A's list,
      // while B's stays the same array.
      return { ...state, contacts: { ...state.contacts, [siteId]: contacts } }
    }
    default:
      return state
  }
}

declare module '@/helpers/store/types' {
  interface Actions {
    Contacts: ContactsAction
  }

  // Optional, so the compiler makes selectors allow for a store without this slice.
  interface RootState {
    Contacts?: ContactsState
  }
}
