/*
 * Hands the image to `callback`, which is not called when there is none.
 */
import { loadImage } from './loadImage'

export const loadImageById = async (id: string, callback: (image: string) => void) => {
  const image = await loadImage(id)
  if (image) callback(image)
}
