import { type InferOutput, object } from 'valibot'
import { listOf } from '@/helpers/answers/listOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { Acknowledgement } from '../types/LegalDocument'
import { kept } from './kept'

const Answer = object({ acknowledgements: listOf(Acknowledgement) })

export const getAcknowledgements = createApiAction<object, InferOutput<typeof Answer>>({
  argConfig: {},
  preRequest: mainApi('GET', '/v3/legaldocuments/acknowledgements'),
  answer: Answer,
  then: {
    200: ({ acknowledgements }, dispatch) =>
      dispatch(kept({ type: 'ACKNOWLEDGMENTS_RETURNED', acknowledgements })),
    other: failWith('Error fetching acknowledgements'),
  },
  mock: mockResponse.getAcknowledgements,
})
