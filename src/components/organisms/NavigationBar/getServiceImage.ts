import { normalizeSvgSize } from '@/components/atoms/Icons/normalizeSvgSize'
import { getImageSource } from '@/components/atoms/StoredImage/getImageSource'
import { loadImage } from '@/helpers/images/loadImage'
import { session } from '@/helpers/tokens/session'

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
  // One that a former user has asked for may never come.
  const key = `${session.id} ${id}`
  const image = images.get(key) ?? load(id).catch(() => false as const)
  images.set(key, image)
  return image
}
