/*
 * Requests a site's home content for a window of dates and passes the list on to the store. The
 * defaults for the dates and the language are functions, not values, so nothing is computed when
 * the module loads.
 */
import { getWindowEnd, getWindowStart } from '@/helpers/dates/dateWindow'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { getLanguageCode } from '@/helpers/languages/getLanguageCode'
import { mockResponse } from '../mockResponse'
import { ContentListAnswer } from '../types/ContentItem'

interface Options {
  siteId: string
  startDate?: string
  endDate?: string
  languageCode?: string
}

/** Reads the news of a site, for the home page and the list alike. */
export const getHome = createApiAction<Options, ContentListAnswer>({
  argConfig: {
    siteId: { toQueryString: true },
    startDate: { toQueryString: true, defaultValue: getWindowStart },
    endDate: { toQueryString: true, defaultValue: getWindowEnd },
    languageCode: { toQueryString: true, defaultValue: getLanguageCode },
  },
  preRequest: mainApi('GET', '/v2/content/homepage'),
  answer: ContentListAnswer,
  then: {
    // Takes siteId from the arguments of the request, so an answer that arrives after a change of
    // site is still filed under the site it was asked for.
    200: ({ contents }, dispatch, { siteId }) =>
      dispatch({ type: 'CONTENT_SUCCESS_HOME', siteId, list: contents }),
    other: failWith('Error fetching home content'),
  },
  mock: mockResponse.getHome,
})
