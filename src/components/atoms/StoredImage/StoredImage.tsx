import clsx from 'clsx'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { loadImage } from '@/helpers/images/loadImage'
import { isValidWebAddress } from '@/helpers/links/isValidWebAddress'
import { getImageSource } from './getImageSource'
import { ImageWithFallback } from './ImageWithFallback'
import styles from './StoredImage.module.css'
import { whenNear } from './whenNear'

interface StoredImageProps {
  /** What the back end calls it; of some pictures it gives the address instead. */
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
export const StoredImage = ({ id, ...props }: StoredImageProps) => {
  if (!id) return props.fallback
  if (!isValidWebAddress(id)) return <LoadedImage key={id} id={id} {...props} />
  const { alt, fallback, className } = props
  return (
    <ImageWithFallback
      key={id}
      className={className}
      imgInfo={{ src: id, alt }}
      imgElement={fallback}
    />
  )
}
