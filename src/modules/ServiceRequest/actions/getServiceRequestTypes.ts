/*
 * Fetches the request types of one site, and reports both the start and the result to the store.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { RequestTypesAnswer } from '../types/ServiceRequestType'

export const getServiceRequestTypes = createApiAction<{ siteId: string }, RequestTypesAnswer>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/servicerequest/requesttypes'),
  lockAction: ({ siteId }) => ({ type: 'SERVICE_REQUEST_TYPES_REQUEST', siteId }),
  answer: RequestTypesAnswer,
  then: {
    // Both actions name the site that was asked for, so that the types can be matched to it even
    // if another site has been chosen meanwhile.
    200: ({ serviceRequestTypes: requestTypes }, dispatch, { siteId }) =>
      dispatch({ type: 'SERVICE_REQUEST_TYPES_SUCCESS', siteId, requestTypes }),
    other: failWith('Error fetching service request types'),
  },
  mock: mockResponse.getServiceRequestTypes,
})
