/*
 * Keeps fetched pages by their own id: fetching one again replaces it, and the others stay.
 */
import type { ContentPageAction } from '../types/ContentPageAction'
import type { ContentPageState } from '../types/ContentPageState'

const initialState: ContentPageState = { content: {} }

export const contentPageReducer = (
  state = initialState,
  action: ContentPageAction,
): ContentPageState =>
  action.type === 'CONTENT_PAGE_SUCCESS'
    ? { content: { ...state.content, [action.content.id]: action.content } }
    : state
