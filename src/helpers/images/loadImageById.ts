import { loadImage } from './loadImage'

/** Hands over the image, if there is one. */
export const loadImageById = async (id: string, callback: (image: string) => void) => {
  const image = await loadImage(id)
  if (image) callback(image)
}
