import clsx from 'clsx'
import { type ReactNode, useEffect, useState } from 'react'
import { loadImage } from '@/helpers/images/loadImage'
import { ImageWithFallback } from '../ImageWithFallback/ImageWithFallback'
import styles from './StoredImage.module.css'

interface StoredImageProps {
  /** What the back end calls it. */
  id: string | undefined
  alt?: string
  /** Stands in its place where there is none. */
  fallback?: ReactNode
  className?: string
}

/** A drawing comes as markup, and a file of an unknown type without the beginning of its address. */
const toSource = (image: string) => {
  if (image.startsWith('data:')) return image
  if (image.includes('<svg')) return `data:image/svg+xml,${encodeURIComponent(image)}`
  return `data:image/png;base64,${image}`
}

const LoadedImage = ({ id, alt, fallback, className }: StoredImageProps & { id: string }) => {
  const [image, setImage] = useState<string | false>()
  useEffect(() => {
    loadImage(id).then(setImage, () => setImage(false))
  }, [id])

  if (image === undefined) return <div className={clsx(styles.loading, className)} />
  if (!image) return fallback
  const imgInfo = { src: toSource(image), alt }
  return <ImageWithFallback className={className} imgInfo={imgInfo} imgElement={fallback} />
}

/** A picture that the back end or the device keeps. Its place is there before it comes. */
export const StoredImage = ({ id, ...props }: StoredImageProps) =>
  id ? <LoadedImage key={id} id={id} {...props} /> : props.fallback
