/*
 * Files fetched news in the store: a list under the site it was requested for, a single item
 * without naming a site.
 */
import { putSiteItem } from '@/helpers/siteItems/putSiteItem'
import { putSiteItems } from '@/helpers/siteItems/putSiteItems'
import type { ContentAction } from '../types/ContentAction'
import type { ContentState } from '../types/ContentState'

const initialState: ContentState = { data: {}, list: {} }

export const contentReducer = (state = initialState, action: ContentAction): ContentState => {
  switch (action.type) {
    case 'CONTENT_SUCCESS_HOME':
      return putSiteItems(state, action.siteId, action.list)
    case 'CONTENT_SUCCESS_ONE':
      // The spread keeps the parts of the state that `putSiteItem` doesn't return.
      return { ...state, ...putSiteItem(state, action.item) }
    default:
      return state
  }
}
