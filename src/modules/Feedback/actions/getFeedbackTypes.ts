/*
 * Fetches the feedback types; the list has the same name in the answer and in the store.
 */
import { mockResponse } from '../mockResponse'
import { FeedbackTypesAnswer } from '../types/FeedbackLists'
import { createListAction } from './createListAction'

export const getFeedbackTypes = createListAction({
  name: 'FEEDBACK',
  path: '/v2/feedback/feedbacktypes',
  answer: FeedbackTypesAnswer,
  toLists: ({ feedbackTypes }) => ({ feedbackTypes }),
  mock: mockResponse.getFeedbackTypes,
})
