/*
 * Sends feedback from outside the components, with its type given by name.
 */
import { store } from '@/helpers/store/store'
import { type FeedbackTypeName, feedbackTypes } from '../config/feedbackTypes'
import { feedback } from '../slice'
import type { FeedbackBody } from '../types/FeedbackBody'

interface NewFeedback extends Omit<FeedbackBody, 'feedbackType'> {
  type?: FeedbackTypeName
}

export const createFeedback = ({ type, ...fields }: NewFeedback) => {
  // `'Complaint type'` becomes the id `'224960001'` with that name; without a type this stays
  // `undefined`, and the action fills in its default.
  const feedbackType = type && { id: feedbackTypes[type], name: type }
  return store.dispatch(feedback({ ...fields, feedbackType }))
}
