import { type ReactNode, use } from 'react'
import { getServiceImage } from './getServiceImage'

interface CustomIconProps {
  imageId: string
  className?: string
  fallback: ReactNode
}

export const CustomIcon = ({ imageId, className, fallback }: CustomIconProps) => {
  const image = use(getServiceImage(imageId))
  if (!image) return fallback
  if (image.startsWith('data:')) return <img src={image} alt="" className={className} />

  // biome-ignore lint/security/noDangerouslySetInnerHtml: a cleaned drawing takes the bar's colours only within the page.
  return <span aria-hidden className={className} dangerouslySetInnerHTML={{ __html: image }} />
}
