import { shareBase64File } from '@/helpers/device/shareBase64File'
import { createApiAction } from '@/helpers/fetch/createApiAction'
import { mainApi } from '@/helpers/fetch/mainApi'
import { mockResponse } from '../mockResponse'
import { type ImagePayload, Images } from '../types/ImagePayload'

/** Hands a file of the back end to the device, where the user decides what becomes of it. */
export const downloadImage = createApiAction<{ id: string }, ImagePayload[]>({
  argConfig: { id: { toQueryString: true } },
  preRequest: mainApi('GET', '/v2/image'),
  answer: Images,
  then: {
    200: async ([file]) => {
      if (file?.content) await shareBase64File(file.content, file.fileName ?? file.id)
    },
  },
  mock: mockResponse.downloadImage,
})
