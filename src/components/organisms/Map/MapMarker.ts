import type { MarkerSize } from './MarkerSize'

/** In degrees. */
export interface Coordinates {
  latitude: number
  longitude: number
}

/** An image, drawn at another size than its own. */
interface MarkerIcon {
  url: string
  scaledSize: MarkerSize
}

export interface MapMarker<Data = unknown> {
  id?: string
  coordinates: Coordinates
  /** An image's address, or an image with its size. */
  icon: string | MarkerIcon
  /** Names the place to who can't see the map. */
  title?: string
  /** Handed over when the marker is clicked; without it, the marker takes no clicks. */
  data?: Data
}
