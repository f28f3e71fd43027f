/*
 * Fetches one content page by its id and puts it into the store.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { ContentPageItem } from '../types/ContentPageItem'

export const getContentPage = createApiAction<{ id: string }, ContentPageItem>({
  argConfig: { id: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/site/contentpage'),
  answer: ContentPageItem,
  then: {
    // The whole answer is passed on, and the reducer files it under the id in the answer, not the
    // one requested.
    200: (content, dispatch) => dispatch({ type: 'CONTENT_PAGE_SUCCESS', content }),
    other: failWith('Error fetching page content.'),
  },
  mock: mockResponse.getContentPage,
})
