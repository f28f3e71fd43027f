import { putSiteItems } from '@/helpers/siteItems/putSiteItems'
import type { SurveysAction } from '../types/SurveysAction'
import type { SurveysState } from '../types/SurveysState'

const initialState: SurveysState = { data: {}, list: {}, unsent: {} }

export const surveysReducer = (state = initialState, action: SurveysAction): SurveysState => {
  switch (action.type) {
    case 'SURVEYS_SUCCESS':
      return { ...state, ...putSiteItems(state, action.siteId, action.surveys) }
    case 'SURVEY_SUCCESS': {
      const { survey } = action
      const known = state.data[survey.id]
      return { ...state, data: { ...state.data, [survey.id]: { ...known, ...survey } } }
    }
    case 'SURVEY_POSTING':
      return {
        ...state,
        unsent: { ...state.unsent, [action.id]: action.answers },
      }
    case 'SURVEY_POSTED': {
      const { id, isSent } = action
      return {
        ...state,
        unsent: isSent ? { ...state.unsent, [id]: undefined } : state.unsent,
      }
    }
    default:
      return state
  }
}
