import { store } from '@/helpers/store/store'
import { feedback } from '../actions/feedback'
import { type FeedbackTypeName, feedbackTypes } from '../config/feedbackTypes'
import type { FeedbackBody } from '../types/FeedbackBody'

interface NewFeedback extends Omit<FeedbackBody, 'feedbackType'> {
  type?: FeedbackTypeName
}

export const createFeedback = ({ type, ...fields }: NewFeedback) => {
  const feedbackType = type && { id: feedbackTypes[type], name: type }
  return store.dispatch(feedback({ ...fields, feedbackType }))
}
