/*
 * Fetches the sites for service requests, without arguments, and passes them to the store. The
 * schema `SitesAnswer` is the one of the Core module, so a change there affects this call too.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { SitesAnswer } from '@/modules/Core/types/Site'
import { mockResponse } from '../mockResponse'

export const getServiceRequestSites = createApiAction<object, SitesAnswer>({
  argConfig: {},
  preRequest: mainApi('GET', '/v2/servicerequest/sites'),
  answer: SitesAnswer,
  then: {
    200: ({ sites }, dispatch) => dispatch({ type: 'SERVICE_REQUEST_SITES_SUCCESS', sites }),
    other: failWith('Error fetching the sites for service requests'),
  },
  mock: mockResponse.getServiceRequestSites,
})
