/*
 * Files the categories under the id of their site. A new answer replaces that site's list and
 * leaves the other sites alone.
 */
import type { FaqAction } from '../types/FaqAction'
import type { FaqState } from '../types/FaqState'

const initialState: FaqState = { categories: {} }

export const faqReducer = (state = initialState, action: FaqAction): FaqState => {
  switch (action.type) {
    case 'FETCHING_FAQ_SUCCESS': {
      const { siteId, categories } = action
      return { ...state, categories: { ...state.categories, [siteId]: categories } }
    }
    default:
      return state
  }
}
