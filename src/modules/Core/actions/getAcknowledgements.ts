import { apiSettings } from '@/helpers/fetch/apiSettings'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { mainApi } from '@/helpers/fetch/mainApi'
import { persistLocallyUserSpecific } from '../config/persistence'
import { mockResponse } from '../mockResponse'
import type { CoreAction } from '../types/CoreAction'
import type { Acknowledgement } from '../types/LegalDocument'

export const getAcknowledgements = createApiAction<object, { acknowledgements: Acknowledgement[] }>(
  {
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
      other: dispatch => {
        dispatch<CoreAction>({ type: 'ACKNOWLEDGMENTS_FAILED' })
        console.log('Error fetching acknowledgements')
      },
    },
    mock: apiSettings.useMockData && mockResponse.getAcknowledgements,
  },
)
