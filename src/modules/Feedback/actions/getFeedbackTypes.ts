import { mockResponse } from '../mockResponse'
import type { FeedbackOption } from '../types/FeedbackLists'
import { createListAction } from './createListAction'

export const getFeedbackTypes = createListAction<{ feedbackTypes: FeedbackOption[] }>({
  name: 'FEEDBACK',
  path: '/v2/feedback/feedbacktypes',
  toLists: ({ feedbackTypes }) => ({ feedbackTypes }),
  mock: mockResponse.getFeedbackTypes,
})
