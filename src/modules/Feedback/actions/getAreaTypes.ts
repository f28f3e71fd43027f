import { mockResponse } from '../mockResponse'
import type { AreaType } from '../types/FeedbackLists'
import { createListAction } from './createListAction'

export const getAreaTypes = createListAction<{ areaTypes: AreaType[] }>({
  name: 'AREA',
  path: '/v2/feedback/areatypes',
  toLists: ({ areaTypes }) => ({ areaTypes }),
  mock: mockResponse.getAreaTypes,
})
