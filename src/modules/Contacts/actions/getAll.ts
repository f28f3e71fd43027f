/*
 * Requests the contacts of one site and dispatches them to the store.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { ContactsAnswer } from '../types/ContactItem'

export const getAll = createApiAction<{ siteId: string }, ContactsAnswer>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/site/contacts'),
  answer: ContactsAnswer,
  then: {
    // The site is taken from the arguments of the request, so an answer that comes after a change
    // of site is still filed under its own.
    200: ({ siteContacts }, dispatch, { siteId }) =>
      dispatch({ type: 'CONTACTS_SUCCESS', siteId, contacts: siteContacts }),
    other: failWith('Error fetching contacts'),
  },
  mock: mockResponse.getAll,
})
