/*
 * Holds the surveys loaded for each site and the answers to them, with the calls to the back end.
 * The two that load dispatch a success action, which the reducer merges into the state. postSurvey
 * dispatches nothing on success, so its caller has to dispatch SURVEY_POSTING before it and
 * SURVEY_POSTED after it. Answers thus pass from `drafts` to `unsent` and are cleared from both
 * once they have arrived.
 */
import { listOf } from '@/helpers/answers/listOf'
import { recordOf } from '@/helpers/answers/recordOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { findById } from '@/helpers/records/findById'
import { putSiteItem } from '@/helpers/siteItems/putSiteItem'
import { putSiteItems } from '@/helpers/siteItems/putSiteItems'
import type { SiteItems } from '@/helpers/siteItems/SiteItems'
import { siteItemsOf } from '@/helpers/siteItems/siteItemsOf'
import { sortQuestions } from './helpers/sortQuestions'
import { mockResponse } from './mockResponse'
import { GivenAnswer } from './types/GivenAnswer'
import { SurveyAnswer, SurveyItem, SurveysAnswer } from './types/SurveyItem'
import type { SurveyResponse } from './types/SurveyResponse'

interface SurveysState extends SiteItems<SurveyItem> {
  /** What is being answered, by the survey's id. */
  drafts: Record<string, GivenAnswer[] | undefined>
  /** What was to be sent, by the survey's id, until the back end has it. */
  unsent: Record<string, GivenAnswer[] | undefined>
}

const givenAnswers = recordOf(listOf(GivenAnswer))

export const keptFields: KeptFields<SurveysState> = {
  answers: siteItemsOf(SurveyItem),
  own: { unsent: givenAnswers },
  writing: { drafts: givenAnswers },
}

type SurveysAction =
  | { type: 'SURVEYS_SUCCESS'; siteId: string; surveys: SurveyItem[] }
  | { type: 'SURVEY_SUCCESS'; survey: SurveyItem }
  | { type: 'SURVEY_CHANGED'; id: string; answers: GivenAnswer[] }
  | { type: 'SURVEY_POSTING'; id: string; answers: GivenAnswer[] }
  | { type: 'SURVEY_POSTED'; id: string }

export const getSurveys = createApiAction<{ siteId: string }, SurveysAnswer>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/survey/list'),
  answer: SurveysAnswer,
  then: {
    // The site is the one the request was made for, so a late answer is still filed correctly
    // after a change of site.
    200: (surveys, dispatch, { siteId }) => dispatch({ type: 'SURVEYS_SUCCESS', siteId, surveys }),
    other: failWith('Error fetching surveys'),
  },
  mock: mockResponse.getSurveys,
})

export const getSurvey = createApiAction<{ id: string }, SurveyAnswer>({
  argConfig: { id: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/survey'),
  answer: SurveyAnswer,
  then: {
    // The groups serve only to sort and filter the questions here and are not stored, so whoever
    // reads the state finds the questions ready to show.
    200: ({ questions, questionGroups, ...survey }, dispatch) =>
      dispatch({
        type: 'SURVEY_SUCCESS',
        survey: { ...survey, questions: sortQuestions({ questions, questionGroups }) },
      }),
    other: failWith('Error fetching survey'),
  },
})

interface PostSurveyArgs {
  survey: { id: string; name: string }
  questionResponses: SurveyResponse[]
}

/**
 * Only a 202 counts as success; any other status goes to failWith.
 */
export const postSurvey = createApiAction<PostSurveyArgs>({
  argConfig: { survey: { toBody: true }, questionResponses: { toBody: true } },
  preRequest: mainApi('POST', '/v2/survey'),
  then: { 202: () => {}, other: failWith('Error submitting survey') },
})

const initialState: SurveysState = { data: {}, list: {}, drafts: {}, unsent: {} }

export const surveysReducer = (state = initialState, action: SurveysAction): SurveysState => {
  switch (action.type) {
    case 'SURVEYS_SUCCESS':
      return { ...state, ...putSiteItems(state, action.siteId, action.surveys) }
    case 'SURVEY_SUCCESS': {
      const { survey } = action
      // A survey opened straight from its address may not be known yet. Spreading undefined adds
      // nothing, so the details then stand alone.
      const known = findById(state.data, survey.id)
      return { ...state, ...putSiteItem(state, { ...known, ...survey }) }
    }
    // Expects the full list of answers and not just the changed one, as it replaces the whole
    // draft.
    case 'SURVEY_CHANGED':
      return { ...state, drafts: { ...state.drafts, [action.id]: action.answers } }
    case 'SURVEY_POSTING':
      return { ...state, unsent: { ...state.unsent, [action.id]: action.answers } }
    case 'SURVEY_POSTED': {
      // The key stays, with undefined as its value, which the types allow and SurveyContainer
      // treats like a missing entry.
      const nothing = { [action.id]: undefined }
      return {
        ...state,
        drafts: { ...state.drafts, ...nothing },
        unsent: { ...state.unsent, ...nothing },
      }
    }
    default:
      return state
  }
}

/**
 * Makes the state and its actions known to the types of the shared store. The state is optional
 * because withReducer brings it in, so selectors have to expect undefined.
 */
declare module '@/helpers/store/types' {
  interface Actions {
    Surveys: SurveysAction
  }

  interface RootState {
    Surveys?: SurveysState
  }
}
