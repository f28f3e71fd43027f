/*
 * Fetches one service request by its id and puts it into the store, after an action that tells
 * that it is on its way.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { ServiceRequestAnswer } from '../types/ServiceRequestItem'

interface Wanted {
  id: string
  emailId?: string
}

export const getOneServiceRequest = createApiAction<Wanted, ServiceRequestAnswer>({
  argConfig: { id: { toQueryString: true }, emailId: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/servicerequest'),
  lockAction: ({ id }) => ({ type: 'ONE_SERVICE_REQUEST_FETCHING', id }),
  answer: ServiceRequestAnswer,
  then: {
    // The answer calls the state `status`, the store `currentStatus`. The id is the one asked for
    // and comes after the spread, so it wins over any in the details.
    200: ({ serviceRequest: { status, ...details } }, dispatch, { id }) =>
      dispatch({
        type: 'ONE_SERVICE_REQUEST_RETURNED',
        serviceRequest: { ...details, id, currentStatus: status },
      }),
    other: failWith('Error fetching service request'),
  },
  mock: mockResponse.getOneServiceRequest,
})
