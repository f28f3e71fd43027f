/*
 * Fetches the content of one legal document and hands it to the store.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { LegalDocumentContent } from '../types/LegalDocument'

/**
 * The id becomes part of the path, not of the query: `d` gives `/v3/legaldocuments/d`.
 */
export const getOneLegalDocument = createApiAction<{ id: string }, LegalDocumentContent>({
  argConfig: { id: { toRoute: true } },
  preRequest: mainApi('GET', '/v3/legaldocuments/:id'),
  answer: LegalDocumentContent,
  then: {
    // This `id` is the one in the answer, not the argument.
    200: ({ id, data }, dispatch) => dispatch({ type: 'ONE_LEGAL_DOCUMENT_RETURNED', id, data }),
    other: failWith('Error fetching legal document content'),
  },
  mock: mockResponse.getOneLegalDocument,
})
