/*
 * Fetches the subject types; the list has the same name in the answer and in the store.
 */
import { mockResponse } from '../mockResponse'
import { SubjectTypesAnswer } from '../types/FeedbackLists'
import { createListAction } from './createListAction'

export const getSubjectTypes = createListAction({
  name: 'SUBJECT',
  path: '/v2/feedback/subjecttypes',
  answer: SubjectTypesAnswer,
  toLists: ({ subjectTypes }) => ({ subjectTypes }),
  mock: mockResponse.getSubjectTypes,
})
