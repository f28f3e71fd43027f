/*
 * Fetches the service types.
 */
import { mockResponse } from '../mockResponse'
import { ServiceTypesAnswer } from '../types/FeedbackLists'
import { createListAction } from './createListAction'

export const getServiceTypes = createListAction({
  name: 'SERVICE',
  path: '/v2/feedback/servicetypes',
  answer: ServiceTypesAnswer,
  // The back end calls the list `serviceRequestTypes`, so it is renamed here for the store.
  toLists: ({ serviceRequestTypes }) => ({ serviceTypes: serviceRequestTypes }),
  mock: mockResponse.getServiceTypes,
})
