/*
 * Fetches news and keeps them in the store. Each request checks its answer against a schema type
 * and, on status 200, dispatches an action that the reducer below files: a list under its site, a
 * single item on its own. Both end up in the same state, so details can add to what a list has
 * already brought.
 */
import { getWindowEnd, getWindowStart } from '@/helpers/dates/dateWindow'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import type { KeptFields } from '@/helpers/persistence/KeptFields'
import { putSiteItem } from '@/helpers/siteItems/putSiteItem'
import { putSiteItems } from '@/helpers/siteItems/putSiteItems'
import type { SiteItems } from '@/helpers/siteItems/SiteItems'
import { siteItemsOf } from '@/helpers/siteItems/siteItemsOf'
import { keepImage } from '@/modules/Core/api/keepImage'
import { mockResponse } from './mockResponse'
import { ContentAnswer, ContentItem, ContentListAnswer } from './types/ContentItem'

type ContentState = SiteItems<ContentItem>

export const keptFields: KeptFields<ContentState> = { answers: siteItemsOf(ContentItem) }

type ContentAction =
  | { type: 'CONTENT_SUCCESS_HOME'; siteId: string; list: ContentItem[] }
  | { type: 'CONTENT_SUCCESS_ONE'; item: ContentItem }

/**
 * Only `siteId` has to be given; `argConfig` has defaults for the other three.
 */
interface HomeArgs {
  siteId: string
  startDate?: string
  endDate?: string
  languageCode?: string
}

/** Reads the news of a site, for the home page and the list alike. */
export const getHome = createApiAction<HomeArgs, ContentListAnswer>({
  argConfig: {
    siteId: { toQueryString: true },
    startDate: { toQueryString: true, defaultValue: getWindowStart },
    endDate: { toQueryString: true, defaultValue: getWindowEnd },
    languageCode: { toQueryString: true, defaultValue: getLanguageCode },
  },
  preRequest: mainApi('GET', '/v2/content/homepage'),
  answer: ContentListAnswer,
  then: {
    // The answer doesn't say which site it belongs to, so the id comes from the arguments of the
    // request.
    200: ({ contents }, dispatch, { siteId }) =>
      dispatch({ type: 'CONTENT_SUCCESS_HOME', siteId, list: contents }),
    other: failWith('Error fetching home content'),
  },
  mock: mockResponse.getHome,
})

export const getOne = createApiAction<{ id: string; siteId: string }, ContentAnswer>({
  argConfig: { id: { toQueryString: true }, siteId: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/content'),
  answer: ContentAnswer,
  then: {
    // The details bring whole images, while the state holds only their ids. Images with the ids
    // "a" and "b" become `['a', 'b']`, and just the first one goes to `keepImage`. If there are
    // none, the list is empty and `keepImage` gets undefined.
    200: ({ images = [], ...item }, dispatch) => {
      dispatch(keepImage(images[0]))
      dispatch({
        type: 'CONTENT_SUCCESS_ONE',
        item: { ...item, images: images.map(({ id }) => id) },
      })
    },
    other: failWith('Error fetching content details'),
  },
  mock: mockResponse.getOne,
})

const initialState: ContentState = { data: {}, list: {} }

export const contentReducer = (state = initialState, action: ContentAction): ContentState => {
  switch (action.type) {
    case 'CONTENT_SUCCESS_HOME':
      return putSiteItems(state, action.siteId, action.list)
    case 'CONTENT_SUCCESS_ONE':
      return { ...state, ...putSiteItem(state, action.item) }
    default:
      return state
  }
}

declare module '@/helpers/store/types' {
  interface Actions {
    Content: ContentAction
  }

  interface RootState {
    /**
     * Optional, so whoever selects it must cope with its absence.
     */
    Content?: ContentState
  }
}
