/*
 * Fetches what the user has agreed to and hands the list to the store. `getLegalDocuments` runs it
 * alongside the request for the documents and reports `ok` only when both succeed.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { AcknowledgementsAnswer } from '../types/LegalDocument'

export const getAcknowledgements = createApiAction<object, AcknowledgementsAnswer>({
  argConfig: {},
  preRequest: mainApi('GET', '/v3/legaldocuments/acknowledgements'),
  answer: AcknowledgementsAnswer,
  then: {
    200: ({ acknowledgements }, dispatch) =>
      dispatch({ type: 'ACKNOWLEDGMENTS_RETURNED', acknowledgements }),
    other: failWith('Error fetching acknowledgements'),
  },
  mock: mockResponse.getAcknowledgements,
})
