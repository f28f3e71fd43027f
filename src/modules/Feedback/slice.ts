/*
 * Holds the state of feedback, the calls around it and the reducer. A list call names the schema
 * of its answer, turns the answer into the fields of the state and dispatches a success action,
 * which the reducer stores. Sending feedback changes no state here; the hook of the form clears
 * the draft afterwards with an action of its own.
 */
import type { GenericSchema } from 'valibot'
import { recordOf } from '@/helpers/answers/recordOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { MockResponse } from '@/helpers/fetch/types'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { feedbackFields } from './config/feedbackFields'
import { mockResponse } from './mockResponse'
import type { FeedbackBody } from './types/FeedbackBody'
import { FeedbackDraft } from './types/FeedbackDraft'
import {
  AreaTypesAnswer,
  type FeedbackLists,
  FeedbackTypesAnswer,
  ServiceTypesAnswer,
  SubjectTypesAnswer,
} from './types/FeedbackLists'

interface FeedbackState extends FeedbackLists {
  /** What is being written, by the address of its form, until it has been sent. */
  drafts: Record<string, FeedbackDraft | undefined>
}

/**
 * Goes by the field names of the state, so `serviceTypes` takes the schema of what the answer
 * calls `serviceRequestTypes`. A new list in the state needs its schema here too.
 */
export const keptFields: KeptFields<FeedbackState> = {
  answers: {
    feedbackTypes: FeedbackTypesAnswer.entries.feedbackTypes,
    serviceTypes: ServiceTypesAnswer.entries.serviceRequestTypes,
    areaTypes: AreaTypesAnswer.entries.areaTypes,
    subjectTypes: SubjectTypesAnswer.entries.subjectTypes,
  },
  writing: { drafts: recordOf(FeedbackDraft) },
}

/** As the actions name the lists. */
type ListName = 'FEEDBACK' | 'SERVICE' | 'AREA' | 'SUBJECT'

/**
 * The lists are optional in the success actions, so the type does not demand that an action brings
 * the one it is named after.
 */
type FeedbackAction =
  | { type: 'FEEDBACK_CHANGED'; path: string; changes: FeedbackDraft }
  | { type: 'FEEDBACK_SENT'; path: string; sent?: FeedbackDraft }
  | ({ type: `GET_${ListName}_TYPES_SUCCESS` } & FeedbackLists)

/**
 * What differs between the list calls. `toLists` leads from the names of the answer to those of
 * the state.
 */
interface ListCall<Answer> {
  name: ListName
  path: string
  answer: GenericSchema<unknown, Answer>
  toLists: (answer: Answer) => FeedbackLists
  mock: MockResponse | false
}

/** Makes the call for one of the lists from which feedback is put together. */
const createListAction = <Answer>({ name, path, answer, toLists, mock }: ListCall<Answer>) =>
  createApiAction<object, Answer>({
    argConfig: {},
    preRequest: mainApi('GET', path, 'application/json'),
    answer,
    then: {
      // The type is put together from `name`: 'AREA' gives GET_AREA_TYPES_SUCCESS. The reducer
      // needs a case for each such type, or the list is not stored.
      200: (answer, dispatch) =>
        dispatch({ type: `GET_${name}_TYPES_SUCCESS`, ...toLists(answer) }),
      other: failWith(`Error getting ${name.toLowerCase()} types`),
    },
    mock,
    withAccessToken: false,
  })

export const getFeedbackTypes = createListAction({
  name: 'FEEDBACK',
  path: '/v2/feedback/feedbacktypes',
  answer: FeedbackTypesAnswer,
  toLists: ({ feedbackTypes }) => ({ feedbackTypes }),
  mock: mockResponse.getFeedbackTypes,
})

export const getServiceTypes = createListAction({
  name: 'SERVICE',
  path: '/v2/feedback/servicetypes',
  answer: ServiceTypesAnswer,
  // The only list that is renamed on its way from the answer to the state.
  toLists: ({ serviceRequestTypes }) => ({ serviceTypes: serviceRequestTypes }),
  mock: mockResponse.getServiceTypes,
})

export const getAreaTypes = createListAction({
  name: 'AREA',
  path: '/v2/feedback/areatypes',
  answer: AreaTypesAnswer,
  toLists: ({ areaTypes }) => ({ areaTypes }),
  mock: mockResponse.getAreaTypes,
})

export const getSubjectTypes = createListAction({
  name: 'SUBJECT',
  path: '/v2/feedback/subjecttypes',
  answer: SubjectTypesAnswer,
  toLists: ({ subjectTypes }) => ({ subjectTypes }),
  mock: mockResponse.getSubjectTypes,
})

/**
 * Shared by the fields that the sentence adds to the common ones. They are listed after the
 * spread, so an entry here wins over one of the same name there.
 */
const toBody = { toBody: true }

/** Sends feedback, also of somebody who has not signed in. */
export const feedback = createApiAction<FeedbackBody>({
  argConfig: {
    ...feedbackFields,
    feedbackTypeId: toBody,
    serviceTypeId: toBody,
    areaTypeId: toBody,
    subjectTypeId: toBody,
    description: toBody,
  },
  preRequest: mainApi('POST', '/v2/feedback'),
  then: {
    // There is nothing to store: the form reads the outcome from what the dispatch returns.
    202: () => {},
    other: failWith('Error submitting feedback'),
  },
  mock: mockResponse.feedback,
  withAccessToken: false,
})

const initialState: FeedbackState = { drafts: {} }

export const feedbackReducer = (state = initialState, action: FeedbackAction): FeedbackState => {
  switch (action.type) {
    case 'FEEDBACK_CHANGED': {
      const { path, changes } = action
      // Spreading undefined gives nothing, so the first change at a path begins a draft. The merge
      // is shallow, so whoever changes `choices` must pass all of them, as `choose` returns them.
      const draft = { ...state.drafts[path], ...changes }
      return { ...state, drafts: { ...state.drafts, [path]: draft } }
    }
    case 'FEEDBACK_SENT': {
      // `sent` is the draft object as it was when sending began. Any change since then has made a
      // new object, even if the text is the same again.
      const { path, sent } = action
      // What was written after that belongs to another one.
      if (state.drafts[path] !== sent) return state
      // The path stays as a key without a draft, which the form reads as an empty one.
      return { ...state, drafts: { ...state.drafts, [path]: undefined } }
    }
    // A list that the answer lacks arrives as undefined and replaces the one stored before.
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

/**
 * Adds to the types of the store by declaration merging. `Feedback` is optional in the state, so
 * readers must allow for its absence, as `Feedback?.drafts` does.
 */
declare module '@/helpers/store/types' {
  interface Actions {
    Feedback: FeedbackAction
  }

  interface RootState {
    Feedback?: FeedbackState
  }
}
