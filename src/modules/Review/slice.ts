/*
 * Holds the review's state, its persisted fields and its two requests. A review has to be opened
 * first, because that stores the path and the site on which the later steps rely. The form's
 * container dispatches the actions and runs the requests; the requests do not write to this state
 * themselves, so their outcome arrives through the actions around a submission.
 */
import { boolean, number, string, union } from 'valibot'
import { recordOf } from '@/helpers/answers/recordOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { mockResponse } from './mockResponse'
import type { Answer, ReviewState } from './types/ReviewState'
import type { ReviewSubmission } from './types/ReviewSubmission'
import { ReviewSurvey } from './types/ReviewSurvey'
import type { SURVEY_TYPES } from './types/SURVEY_TYPES'

/**
 * The schemas describe the fields that are kept. The isIncomplete flag is not among them, as it
 * belongs to the last attempt rather than to what was written.
 */
export const keptFields: KeptFields<ReviewState> = {
  writing: {
    path: string(),
    siteId: string(),
    answers: recordOf(union([string(), number()])),
    email: string(),
    isAnonymous: boolean(),
  },
}

type ReviewAction =
  | { type: 'REVIEW_OPENED'; path: string; siteId: string }
  | { type: 'UPDATE_FORM'; questionId: number; answer: Answer }
  | { type: 'UPDATE_EMAIL'; email: string }
  | { type: 'TOGGLE_ANONYMOUS'; isAnonymous: boolean }
  | { type: 'SUBMITTING_REVIEW_QUESTIONS_STARTED' }
  | {
      type: 'SUBMITTING_REVIEW_QUESTIONS_FINISHED'
      /**
       * The path the submission was started from, which may differ from the one open by now.
       */
      path: string
      isError: boolean
      /**
       * True for a response with status 400, which brings up the notice about missing information.
       */
      isIncomplete: boolean
    }

interface QuestionsArgs {
  siteId: string
  surveyType: SURVEY_TYPES
}

/**
 * Both arguments go into the query string, and the reply is checked against the ReviewSurvey
 * schema. Nothing is stored on success, since the container takes the answer from useFetch.
 */
export const getSurveyReviewQuestions = createApiAction<QuestionsArgs, ReviewSurvey>({
  argConfig: { siteId: { toQueryString: true }, surveyType: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/locations/feedback'),
  answer: ReviewSurvey,
  then: { 200: () => {}, other: failWith('Error fetching survey') },
  mock: mockResponse.getSurveyReviewQuestions,
})

const toBody = { toBody: true }
const take = () => {}

/**
 * All fields go into the body. Four success codes are accepted, each without further work; any
 * other is handled as a failure.
 */
export const submitSurvey = createApiAction<ReviewSubmission>({
  argConfig: {
    surveyId: toBody,
    surveyType: toBody,
    siteId: toBody,
    facilityId: toBody,
    menuId: toBody,
    foodItemId: toBody,
    questionResponses: toBody,
    contacts: toBody,
  },
  preRequest: foodOrderingApi('POST', '/v1/locations/feedback/submit'),
  then: { 200: take, 201: take, 202: take, 204: take, other: failWith('Error submitting review') },
  mock: mockResponse.submitSurvey,
})

/**
 * A new review is anonymous, and so valid without an email address.
 */
const initialState: ReviewState = {
  answers: {},
  email: '',
  isAnonymous: true,
}

export const reviewReducer = (state = initialState, action: ReviewAction): ReviewState => {
  switch (action.type) {
    case 'REVIEW_OPENED': {
      const { path, siteId } = action
      // A stored site is not overwritten on reopening; an empty one is filled with the site passed
      // in.
      return path === state.path
        ? { ...state, siteId: state.siteId || siteId }
        : { ...initialState, path, siteId }
    }
    case 'UPDATE_FORM':
      // Copies the record and replaces one entry, so the other answers stay as they are.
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
      // Success also drops the path and the site, while a failure keeps all that was written for
      // another attempt.
      if (!isError) return initialState
      return { ...state, isIncomplete }
    }
    default:
      return state
  }
}

/**
 * Adds the module's actions and state to the shared store types. The state is optional, so readers
 * have to handle its absence, as the container does by rendering nothing.
 */
declare module '@/helpers/store/types' {
  interface Actions {
    Review: ReviewAction
  }

  interface RootState {
    Review?: ReviewState
  }
}
