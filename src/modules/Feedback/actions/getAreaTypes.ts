/*
 * Fetches the area types; they keep their name on the way from the answer to the store.
 */
import { mockResponse } from '../mockResponse'
import { AreaTypesAnswer } from '../types/FeedbackLists'
import { createListAction } from './createListAction'

export const getAreaTypes = createListAction({
  name: 'AREA',
  path: '/v2/feedback/areatypes',
  answer: AreaTypesAnswer,
  toLists: ({ areaTypes }) => ({ areaTypes }),
  mock: mockResponse.getAreaTypes,
})
