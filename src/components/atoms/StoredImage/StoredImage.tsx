import clsx from 'clsx'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { loadImage } from '@/helpers/images/loadImage'
import { ImageWithFallback } from '../ImageWithFallback/ImageWithFallback'
import { getImageSource } from './getImageSource'
import styles from './StoredImage.module.css'
import { whenNear } from './whenNear'

interface StoredImageProps {
  /** What the back end calls it. */
  id: string | undefined
  alt?: string
  /** Stands in its place where there is none. */
  fallback?: ReactNode
  className?: string
}

const LoadedImage = ({ id, alt, fallback, className }: StoredImageProps & { id: string }) => {
  const [image, setImage] = useState<string | false>()
  const place = useRef<HTMLDivElement>(null)
  useEffect(() => {
    if (!place.current) return
    return whenNear(place.current, () => loadImage(id).then(setImage, () => setImage(false)))
  }, [id])

  if (image === undefined) return <div ref={place} className={clsx(styles.loading, className)} />
  if (!image) return fallback
  const imgInfo = { src: getImageSource(image), alt }
  return <ImageWithFallback className={className} imgInfo={imgInfo} imgElement={fallback} />
}

/** A picture that the back end or the device keeps. Its place is there before it comes: when one gets near. */
export const StoredImage = ({ id, ...props }: StoredImageProps) =>
  id ? <LoadedImage key={id} id={id} {...props} /> : props.fallback
