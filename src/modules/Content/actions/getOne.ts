/*
 * Requests one news item and splits the answer, so that the stored item holds the ids of its
 * images but not their content.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { keepImage } from '@/modules/Core/api/keepImage'
import { mockResponse } from '../mockResponse'
import { ContentAnswer } from '../types/ContentItem'

export const getOne = createApiAction<{ id: string; siteId: string }, ContentAnswer>({
  argConfig: { id: { toQueryString: true }, siteId: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/content'),
  answer: ContentAnswer,
  then: {
    200: ({ images = [], ...item }, dispatch) => {
      // Only the first image is handed on, which is also the one the details page shows. It goes
      // first, before the item that refers to it.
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
