import { arrivingImages } from '@/helpers/images/arrivingImages'
import { toDataUri } from '@/helpers/images/toDataUri'
import type { AsyncAction } from '@/helpers/store/types'
import type { ImagePayload } from '../types/ImagePayload'

/** Puts an image that has come from the back end where `StoredImage` finds it. */
export const keepImage =
  (imgInfo?: ImagePayload): AsyncAction<void> =>
  async dispatch => {
    if (!imgInfo?.mimeType || !imgInfo.content) return
    const { id, mimeType, content } = imgInfo
    const src = toDataUri({ mimeType, content })
    arrivingImages.add(id, src)
    dispatch({ type: 'IMAGE_RETURNED', id, imgInfo, src })
  }
