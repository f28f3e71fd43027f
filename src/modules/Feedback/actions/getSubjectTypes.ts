import { mockResponse } from '../mockResponse'
import type { SubjectType } from '../types/FeedbackLists'
import { createListAction } from './createListAction'

export const getSubjectTypes = createListAction<{ subjectTypes?: SubjectType[] }>({
  name: 'SUBJECT',
  path: '/v2/feedback/subjecttypes',
  toLists: ({ subjectTypes }) => ({ subjectTypes }),
  mock: mockResponse.getSubjectTypes,
})
