/*
 * Creates one map in its container after the first render, then lets effects carry later changes
 * of zoom, centre and markers over to it. Markers are rendered as components, but only once the
 * map exists, since each needs it to be placed on.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useSyncedState } from '@/components/hooks/useSyncedState'
import { getUserLocationMarkerIcon } from './getUserLocationMarkerIcon'
import type { MapProps } from './Map'
import styles from './Map.module.css'
import { Marker } from './Marker'
import { toLatLng } from './toLatLng'

/** What a `Map` shows once the map script is there. */
export const GoogleMap = <Data,>({
  center,
  zoom = 12,
  markers = [],
  onMarkerClick,
  positionCoordinates,
  height = '100%',
  width = '100%',
  fitMapToMarkers = false,
}: MapProps<Data>) => {
  const container = useRef<HTMLDivElement>(null)
  // State and not a ref, because setting it must render the markers and run the effects below.
  const [map, setMap] = useState<google.maps.Map>()
  const [middle] = useSyncedState(toLatLng(center))
  const [places] = useSyncedState(markers.map(({ coordinates }) => toLatLng(coordinates)))

  // Reads the current centre and zoom without being a dependency, so that a change of either moves
  // the map instead of building a second one.
  const createMap = useEffectEvent((element: HTMLElement) => {
    const options = { center: middle, zoom, streetViewControl: false, mapTypeControl: false }
    setMap(new google.maps.Map(element, options))
  })
  useEffect(() => {
    if (container.current) createMap(container.current)
  }, [])

  useEffect(() => map?.setZoom(zoom), [map, zoom])
  useEffect(() => map?.panTo(middle), [map, middle])
  // Comes after the zoom and centre effects, as effects run in order: when all run together, the
  // fit has the last word. With no places there is nothing to fit, and the view stays.
  useEffect(() => {
    if (!map || !fitMapToMarkers || !places.length) return
    const bounds = new google.maps.LatLngBounds()
    for (const place of places) bounds.extend(place)
    map.fitBounds(bounds)
  }, [map, fitMapToMarkers, places])

  return (
    <div className={styles.mapWrapper}>
      <div ref={container} className={styles.map} style={{ height, width }} />
      {map && positionCoordinates && (
        <Marker map={map} coordinates={positionCoordinates} icon={getUserLocationMarkerIcon()} />
      )}
      {map &&
        markers.map(({ data, ...marker }, index) => (
          <Marker
            key={marker.id ?? index}
            {...marker}
            map={map}
            onClick={onMarkerClick && data && (() => onMarkerClick(data))}
          />
        ))}
    </div>
  )
}
