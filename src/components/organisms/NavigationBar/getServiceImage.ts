import { normalizeSvgSize } from '@/components/atoms/Icons/normalizeSvgSize'
import { getImageSource } from '@/components/atoms/StoredImage/getImageSource'
import { loadImage } from '@/helpers/images/loadImage'

const load = async (id: string) => {
  const image = await loadImage(id)
  if (!image) return false
  if (!image.includes('<svg')) return getImageSource(image)

  const { sanitizeSvg } = await import('@/helpers/html/sanitizeSvg')
  return sanitizeSvg(normalizeSvgSize(image))
}

const images = new Map<string, Promise<string | false>>()

/** The cleaned markup of a drawing, the data URL of any other picture, or false. */
export const getServiceImage = (id: string) => {
  const image = images.get(id) ?? load(id).catch(() => false as const)
  images.set(id, image)
  return image
}
