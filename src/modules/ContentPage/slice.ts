/*
 * Fetches single content pages by id and holds them in the store under that id. A 200 answer
 * travels as `CONTENT_PAGE_SUCCESS` to the reducer, which files the page among the others. The
 * kept pages use the same item schema as the answer.
 */
import { recordOf } from '@/helpers/answers/recordOf'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { mockResponse } from './mockResponse'
import { ContentPageItem } from './types/ContentPageItem'

interface ContentPageState {
  /** By their ids. */
  content: Record<string, ContentPageItem>
}

export const keptFields: KeptFields<ContentPageState> = {
  answers: { content: recordOf(ContentPageItem) },
}

interface ContentPageAction {
  type: 'CONTENT_PAGE_SUCCESS'
  content: ContentPageItem
}

export const getContentPage = createApiAction<{ id: string }, ContentPageItem>({
  argConfig: { id: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/site/contentpage'),
  answer: ContentPageItem,
  then: {
    200: (content, dispatch) => dispatch({ type: 'CONTENT_PAGE_SUCCESS', content }),
    other: failWith('Error fetching page content.'),
  },
  mock: mockResponse.getContentPage,
})

const initialState: ContentPageState = { content: {} }

export const contentPageReducer = (
  state = initialState,
  action: ContentPageAction,
): ContentPageState => {
  switch (action.type) {
    case 'CONTENT_PAGE_SUCCESS': {
      // A page fetched again takes the place of its old copy: with pages a and b held, a new b
      // leaves the old a and the new b.
      const { content } = action
      return { ...state, content: { ...state.content, [content.id]: content } }
    }
    // Gives back the same object, so a comparison by reference sees no change.
    default:
      return state
  }
}

declare module '@/helpers/store/types' {
  interface Actions {
    ContentPage: ContentPageAction
  }

  interface RootState {
    ContentPage?: ContentPageState
  }
}
