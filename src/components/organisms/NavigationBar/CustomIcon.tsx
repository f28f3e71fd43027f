/*
 * Waits for a service's image and shows it: a data URL as a picture, markup inline, the fallback
 * if there is none.
 */
import clsx from 'clsx'
import { type ReactNode, use } from 'react'
import styles from './CustomIcon.module.css'
import { getServiceImage } from './getServiceImage'

interface CustomIconProps {
  imageId: string
  className?: string
  fallback: ReactNode
}

export const CustomIcon = ({ imageId, className, fallback }: CustomIconProps) => {
  // The promise must be the same in each render, or the component would keep suspending;
  // `getServiceImage` holds on to it.
  const image = use(getServiceImage(imageId))
  if (!image) return fallback
  if (image.startsWith('data:')) return <img src={image} alt="" className={className} />

  return (
    <span
      aria-hidden
      className={clsx(styles.drawing, className)}
      // biome-ignore lint/security/noDangerouslySetInnerHtml: a cleaned drawing takes the bar's colours only within the page.
      dangerouslySetInnerHTML={{ __html: image }}
    />
  )
}
