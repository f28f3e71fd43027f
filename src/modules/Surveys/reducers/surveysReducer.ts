/*
 * Keeps the loaded surveys together with the answers people give. Answers go to `drafts` while
 * they are written and to `unsent` when they are posted, each under the id of the survey, and
 * leave both together.
 */
import { findById } from '@/helpers/records/findById'
import { putSiteItem } from '@/helpers/siteItems/putSiteItem'
import { putSiteItems } from '@/helpers/siteItems/putSiteItems'
import type { SurveysAction } from '../types/SurveysAction'
import type { SurveysState } from '../types/SurveysState'

const initialState: SurveysState = { data: {}, list: {}, drafts: {}, unsent: {} }

export const surveysReducer = (state = initialState, action: SurveysAction): SurveysState => {
  switch (action.type) {
    case 'SURVEYS_SUCCESS':
      return { ...state, ...putSiteItems(state, action.siteId, action.surveys) }
    case 'SURVEY_SUCCESS': {
      const { survey } = action
      const known = findById(state.data, survey.id)
      // Details are laid over what is already known, so a field that only the list has stays.
      return { ...state, ...putSiteItem(state, { ...known, ...survey }) }
    }
    case 'SURVEY_CHANGED':
      return { ...state, drafts: { ...state.drafts, [action.id]: action.answers } }
    case 'SURVEY_POSTING':
      return { ...state, unsent: { ...state.unsent, [action.id]: action.answers } }
    case 'SURVEY_POSTED': {
      const { id, isSent } = action
      // After a failed posting both copies stay as they are, ready for another attempt.
      if (!isSent) return state
      const nothing = { [id]: undefined }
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
