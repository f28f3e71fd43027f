/*
 * Keeps the one review being written, tied to the path it was opened at. Opening sets the path,
 * edits change single fields, and the end of a submission either clears the review or marks what
 * went wrong.
 */
import type { ReviewAction } from '../types/ReviewAction'
import type { ReviewState } from '../types/ReviewState'

const initialState: ReviewState = {
  answers: {},
  email: '',
  isAnonymous: true,
}

export const reviewReducer = (state = initialState, action: ReviewAction): ReviewState => {
  switch (action.type) {
    case 'REVIEW_OPENED': {
      const { path, siteId } = action
      // Opening '/review/facility/1' again keeps its answers, and its site if it has one; another
      // path starts from the initial state.
      return path === state.path
        ? { ...state, siteId: state.siteId || siteId }
        : { ...initialState, path, siteId }
    }
    case 'UPDATE_FORM':
      return { ...state, answers: { ...state.answers, [action.questionId]: action.answer } }
    case 'UPDATE_EMAIL':
      return { ...state, email: action.email }
    case 'TOGGLE_ANONYMOUS':
      return { ...state, isAnonymous: action.isAnonymous }
    case 'SUBMITTING_REVIEW_QUESTIONS_STARTED':
      return { ...state, isIncomplete: false }
    case 'SUBMITTING_REVIEW_QUESTIONS_FINISHED': {
      // Its author may have begun another one in the meantime.
      if (action.path !== state.path) return state
      const { isError, isIncomplete } = action
      // The path goes as well, so opening the same one later begins a new review.
      if (!isError) return initialState
      return { ...state, isIncomplete }
    }
    default:
      return state
  }
}
