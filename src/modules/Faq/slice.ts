/*
 * Holds the data side of the Faq module: the call, the state it fills and what is kept of that
 * state. `getFaq` asks for the questions of one site and dispatches `FETCHING_FAQ_SUCCESS`, and
 * `faqReducer` files the list under the site's id.
 */
import { recordOf } from '@/helpers/answers/recordOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { foodOrderingApi } from '@/helpers/fetch/foodOrderingApi'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { mockResponse } from './mockResponse'
import { FaqAnswer, type FaqCategoryItem } from './types/FaqCategoryItem'

interface FaqState {
  /** By site, in the order of the answer. */
  categories: Record<string, FaqCategoryItem[]>
}

/**
 * Uses the schema of the answer's own list, so kept and fetched categories have one shape.
 */
export const keptFields: KeptFields<FaqState> = {
  answers: { categories: recordOf(FaqAnswer.entries.categories) },
}

interface FaqAction {
  type: 'FETCHING_FAQ_SUCCESS'
  siteId: string
  categories: FaqCategoryItem[]
}

export const getFaq = createApiAction<{ siteId: string }, FaqAnswer>({
  argConfig: { siteId: { toQueryString: true } },
  preRequest: foodOrderingApi('GET', '/v1/content/faq'),
  answer: FaqAnswer,
  then: {
    // Only the arguments of the call say which site the answer is for.
    200: ({ categories }, dispatch, { siteId }) =>
      dispatch({ type: 'FETCHING_FAQ_SUCCESS', siteId, categories }),
    other: failWith('Error fetching faq'),
  },
  mock: mockResponse.getFaq,
})

const initialState: FaqState = { categories: {} }

export const faqReducer = (state = initialState, action: FaqAction): FaqState => {
  switch (action.type) {
    case 'FETCHING_FAQ_SUCCESS': {
      const { siteId, categories } = action
      // Copies both levels: an answer for Camp replaces Camp's list, while Harbour's stays the
      // same object.
      return { ...state, categories: { ...state.categories, [siteId]: categories } }
    }
    default:
      return state
  }
}

declare module '@/helpers/store/types' {
  interface Actions {
    Faq: FaqAction
  }

  interface RootState {
    Faq?: FaqState
  }
}
