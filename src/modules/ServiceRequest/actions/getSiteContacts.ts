/*
 * Searches the contacts for a text, with at most the page size that the caller names.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { ContactsAnswer } from '../types/SiteContact'

interface Search {
  search?: string
  pageSize: number
}

export const getSiteContacts = createApiAction<Search, ContactsAnswer>({
  argConfig: { search: { toQueryString: true }, pageSize: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/servicerequest/contacts'),
  answer: ContactsAnswer,
  then: {
    // Nothing goes to the store: whoever dispatches the search takes the contacts from its result.
    200: () => {},
    other: failWith('Error fetching site contacts'),
  },
  mock: mockResponse.getSiteContacts,
})
