import { type ReactNode, type SyntheticEvent, useState } from 'react'

export interface TileImageInfo {
  src?: string
  alt?: string
  bgColor?: string
  padding?: string
  /** Takes the handling of a broken image over. */
  onError?: (event: SyntheticEvent<HTMLImageElement>) => void
}

interface ImageWithFallbackProps {
  imgInfo?: TileImageInfo
  imgElement?: ReactNode
  className?: string
}

/** Rather than a broken image it shows the fallback, and without one it takes its box away. */
export const ImageWithFallback = ({ imgInfo, imgElement, className }: ImageWithFallbackProps) => {
  const [isBroken, setIsBroken] = useState(false)
  if (!imgInfo || isBroken) return imgElement

  const { src, alt = '', bgColor, padding, onError } = imgInfo
  const handleError = (event: SyntheticEvent<HTMLImageElement>) => {
    if (onError) return onError(event)
    if (imgElement) return setIsBroken(true)
    const box = event.currentTarget.parentElement
    if (box) box.style.display = 'none'
  }
  return (
    <img
      src={src}
      alt={alt}
      loading="lazy"
      decoding="async"
      className={className}
      style={{ backgroundColor: bgColor, padding }}
      onError={handleError}
    />
  )
}
