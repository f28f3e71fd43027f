import type { FaqAction } from '../types/FaqAction'
import type { FaqState } from '../types/FaqState'

const initialState: FaqState = { locks: { getFaqLocked: false } }

export const faqReducer = (state = initialState, action: FaqAction): FaqState => {
  switch (action.type) {
    case 'FETCHING_FAQ_STARTED': {
      const { siteId } = action
      const known = siteId === state.siteId ? state : initialState
      return { ...known, siteId, locks: { getFaqLocked: true } }
    }
    case 'FETCHING_FAQ_SUCCESS':
      // The user may have gone to another site in the meantime.
      if (action.siteId !== state.siteId) return state
      return { ...state, categories: action.categories, locks: { getFaqLocked: false } }
    case 'FETCHING_FAQ_ERROR':
      return { ...state, locks: { getFaqLocked: false } }
    default:
      return state
  }
}
