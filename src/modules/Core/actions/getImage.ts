import { createApiAction } from '@/helpers/fetch/createApiAction'
import { failWith } from '@/helpers/fetch/failWith'
import { mainApi } from '@/helpers/fetch/mainApi'
import { toDataUri } from '@/helpers/images/toDataUri'
import { mockResponse } from '../mockResponse'
import { type ImagePayload, Images } from '../types/ImagePayload'

export const getImage = createApiAction<{ id: string }, ImagePayload[]>({
  argConfig: { id: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/image'),
  answer: Images,
  then: {
    200: ([imgInfo], dispatch) => {
      if (!imgInfo?.mimeType || !imgInfo.content) return
      const { id, mimeType, content } = imgInfo
      dispatch({ type: 'IMAGE_RETURNED', id, imgInfo, src: toDataUri({ mimeType, content }) })
    },
    other: failWith('Error fetching image'),
  },
  mock: mockResponse.getImage,
})
