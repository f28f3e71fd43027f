import { normalizeSvgSize } from '@/components/atoms/Icons/normalizeSvgSize'
import { loadImage } from '@/helpers/images/loadImage'

const load = async (id: string) => {
  const image = await loadImage(id)
  if (!image || image.startsWith('data:')) return image
  if (!image.includes('<svg')) return `data:image/png;base64,${image}`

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
