import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { persistLocallyUserSpecific } from '../config/persistence'
import { mockResponse } from '../mockResponse'
import type { CoreAction } from '../types/CoreAction'
import type { Acknowledgement } from '../types/LegalDocument'

interface Answer {
  acknowledgements: Acknowledgement[]
}

export const getAcknowledgements = createApiAction<object, Answer>({
  argConfig: {},
  preRequest: mainApi('GET', '/v3/legaldocuments/acknowledgements'),
  lockAction: { type: 'ACKNOWLEDGMENTS_FETCHING' },
  releaseAction: { type: 'ACKNOWLEDGMENTS_FAILED' },
  then: {
    200: ({ acknowledgements }, dispatch) =>
      dispatch<CoreAction>({
        type: 'ACKNOWLEDGMENTS_RETURNED',
        acknowledgements,
        persistLocally: persistLocallyUserSpecific,
      }),
    other: failWith('Error fetching acknowledgements'),
  },
  mock: mockResponse.getAcknowledgements,
})
