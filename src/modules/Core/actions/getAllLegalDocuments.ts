/*
 * Fetches the legal documents for a geography and language, stores them with the time of their
 * arrival and has the next check scheduled from it.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { scheduleLegalDocsCheck } from '@/helpers/legal/legalDocsWorker'
import { mockResponse } from '../mockResponse'
import { LegalDocumentsAnswer } from '../types/LegalDocument'

interface Scope {
  geoCode?: string
  languageCode?: string
}

export const getAllLegalDocuments = createApiAction<Scope, LegalDocumentsAnswer>({
  argConfig: { geoCode: { toQueryString: true }, languageCode: { toQueryString: true } },
  preRequest: mainApi('GET', '/v3/legaldocuments'),
  answer: LegalDocumentsAnswer,
  then: {
    200: ({ documents }, dispatch) => {
      // The store and the scheduler share one `Date`: two calls of `new Date()` could differ by
      // some milliseconds.
      const fetchedAt = new Date()
      dispatch({ type: 'ALL_LEGAL_DOCUMENTS_RETURNED', documents, fetchedAt })
      scheduleLegalDocsCheck(fetchedAt)
    },
    other: failWith('Error fetching legal documents'),
  },
  mock: mockResponse.getAllLegalDocuments,
})
