import { core } from '@/helpers/core/coreServices'
import { decodeBase64Text } from '@/helpers/encoding/decodeBase64Text'
import type { ImageEntry } from '@/helpers/persistence/localState'
import { readLocalState } from '@/helpers/persistence/readLocalState'
import { store } from '@/helpers/store/store'
import { arrivingImages } from './arrivingImages'
import { toDataUri } from './toDataUri'

const octetStream = 'data:application/octet-stream;base64,'

const fetchImage = async (id: string) => {
  const { ok, responseData } = await store.dispatch(core.getImage({ id }))
  const { mimeType, content } = (ok && responseData?.[0]) || {}
  return mimeType && content && toDataUri({ mimeType, content })
}

/** Files of no known type may hold a data URL of their own, encoded once more. */
const unwrap = (content: string) => {
  const text = atob(content)
  return text.startsWith('data:') ? text.slice(text.indexOf(',') + 1) : content
}

/**
 * Gives an image of the back end, kept on the device or fetched: the markup of an SVG,
 * the bare base64 content of a file without a type, else a data URL. False when there is none.
 */
export const loadImage = async (id: string): Promise<string | false> => {
  const [kept] = await readLocalState<[ImageEntry]>(`image_${id}`)
  const image = arrivingImages.get(id) ?? kept?.src ?? (await fetchImage(id))
  if (!image) return false
  const content = image.slice(image.indexOf(',') + 1).trim()
  if (image.includes('image/svg')) return decodeBase64Text(content)
  return image.includes(octetStream) ? unwrap(content) : image
}
