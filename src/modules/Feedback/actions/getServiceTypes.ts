import { mockResponse } from '../mockResponse'
import type { FeedbackOption } from '../types/FeedbackLists'
import { createListAction } from './createListAction'

export const getServiceTypes = createListAction<{ serviceRequestTypes: FeedbackOption[] }>({
  name: 'SERVICE',
  path: '/v2/feedback/servicetypes',
  toLists: ({ serviceRequestTypes }) => ({ serviceTypes: serviceRequestTypes }),
  mock: mockResponse.getServiceTypes,
})
