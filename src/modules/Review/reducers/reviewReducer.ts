import type { ReviewAction } from '../types/ReviewAction'
import type { ReviewState } from '../types/ReviewState'

const initialState: ReviewState = {
  answers: {},
  email: '',
  isAnonymous: true,
  submitSurvey: { error: false },
  locks: { submitSurvey: false },
}

export const reviewReducer = (state = initialState, action: ReviewAction): ReviewState => {
  switch (action.type) {
    case 'REVIEW_OPENED': {
      const isUnsent = state.submitSurvey.error && state.path === action.path
      return isUnsent ? state : { ...initialState, path: action.path }
    }
    case 'UPDATE_FORM':
      return { ...state, answers: { ...state.answers, [action.questionId]: action.answer } }
    case 'UPDATE_EMAIL':
      return { ...state, email: action.email }
    case 'TOGGLE_ANONYMOUS':
      return { ...state, isAnonymous: action.isAnonymous }
    case 'SUBMITTING_REVIEW_QUESTIONS_STARTED':
      return { ...state, submitSurvey: { error: false }, locks: { submitSurvey: true } }
    case 'SUBMITTING_REVIEW_QUESTIONS_FINISHED': {
      // Its author may have begun another one in the meantime.
      if (!state.locks.submitSurvey) return state
      const { isError: error, isIncomplete } = action
      return { ...state, submitSurvey: { error, isIncomplete }, locks: { submitSurvey: false } }
    }
    default:
      return state
  }
}
