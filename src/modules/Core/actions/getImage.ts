/*
 * Fetches an image by its id and leaves it to `keepImage` to put it away.
 */
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { keepImage } from '../api/keepImage'
import { mockResponse } from '../mockResponse'
import { type ImagePayload, Images } from '../types/ImagePayload'

export const getImage = createApiAction<{ id: string }, ImagePayload[]>({
  argConfig: { id: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/image'),
  answer: Images,
  then: {
    // The answer is a list even for a single id; the first entry is taken and others are ignored.
    200: ([image], dispatch) => dispatch(keepImage(image)),
    other: failWith('Error fetching image'),
  },
  mock: mockResponse.getImage,
})
