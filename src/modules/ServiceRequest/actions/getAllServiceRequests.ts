/*
 * Fetches the user's service requests and hands the list to the store, where `awaitNewRequests`
 * also watches for it.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { ServiceRequestsAnswer } from '../types/ServiceRequestItem'

export const getAllServiceRequests = createApiAction<object, ServiceRequestsAnswer>({
  argConfig: {},
  preRequest: mainApi('GET', '/v2/servicerequest/list'),
  answer: ServiceRequestsAnswer,
  then: {
    // `fetchedAt` is the device's time when the answer is handled, not when the list was asked
    // for.
    200: ({ serviceRequests }, dispatch) =>
      dispatch({ type: 'ALL_SERVICE_REQUESTS_RETURNED', serviceRequests, fetchedAt: Date.now() }),
    other: failWith('Error fetching service requests'),
  },
  mock: mockResponse.getAllServiceRequests,
})
