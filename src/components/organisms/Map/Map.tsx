import type { CSSProperties } from 'react'
import { Loadable } from '@/components/templates/Loadable/Loadable'
import { useOnDemand } from '@/helpers/modules/useOnDemand'
import { GoogleMap } from './GoogleMap'
import type { Coordinates, MapMarker } from './MapMarker'
import { mapScript } from './mapScript'

export interface MapProps<Data = unknown> {
  center: Coordinates
  zoom?: number
  markers?: MapMarker<Data>[]
  /** Gets the marker's `data`. */
  onMarkerClick?: (data: Data) => void
  /** Where the user is. */
  positionCoordinates?: Coordinates
  height?: CSSProperties['height']
  width?: CSSProperties['width']
  /** Shows as much of the map as holds all markers. */
  fitMapToMarkers?: boolean
}

export const Map = <Data,>(props: MapProps<Data>) => {
  const { value, hasFailed, onRetry } = useOnDemand(mapScript)
  return (
    <Loadable data={value} hasFailed={hasFailed} onRetry={onRetry}>
      {() => <GoogleMap {...props} />}
    </Loadable>
  )
}
