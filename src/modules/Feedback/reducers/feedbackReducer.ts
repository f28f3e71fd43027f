/*
 * Keeps the drafts by the path of their form, beside the lists last fetched. Each change makes a
 * new draft object, and the check of what was sent relies on that: it compares objects, not their
 * text.
 */
import type { FeedbackAction } from '../types/FeedbackAction'
import type { FeedbackState } from '../types/FeedbackState'

const initialState: FeedbackState = { drafts: {} }

export const feedbackReducer = (state = initialState, action: FeedbackAction): FeedbackState => {
  switch (action.type) {
    case 'FEEDBACK_CHANGED': {
      const { path, changes } = action
      // Merges one level deep: new `choices` replace the old ones as a whole. A path without a
      // draft starts from an empty one.
      const draft = { ...state.drafts[path], ...changes }
      return { ...state, drafts: { ...state.drafts, [path]: draft } }
    }
    case 'FEEDBACK_SENT': {
      const { path, sent } = action
      // What was written after that belongs to another one.
      if (state.drafts[path] !== sent) return state
      return { ...state, drafts: { ...state.drafts, [path]: undefined } }
    }
    case 'GET_FEEDBACK_TYPES_SUCCESS':
      return { ...state, feedbackTypes: action.feedbackTypes }
    case 'GET_SERVICE_TYPES_SUCCESS':
      return { ...state, serviceTypes: action.serviceTypes }
    case 'GET_AREA_TYPES_SUCCESS':
      return { ...state, areaTypes: action.areaTypes }
    case 'GET_SUBJECT_TYPES_SUCCESS':
      return { ...state, subjectTypes: action.subjectTypes }
    default:
      return state
  }
}
