/*
 * Draws a map centred on one site, with a single marker that bears its name. The coordinates serve
 * three times: as centre, as marker and, by their latitude, for the zoom.
 */
import { getActiveMarkerIcon } from '@/components/organisms/Map/getActiveMarkerIcon'
import { getZoomLevel } from '@/components/organisms/Map/getZoomLevel'
import { Map } from '@/components/organisms/Map/Map'
import type { GeoCoordinates } from '@/modules/Core/types/Site'
import styles from './SiteDetails.module.css'

const milesToShow = 4

interface SiteMapProps {
  /** What is there. */
  name: string
  coordinates: GeoCoordinates
}

/** Where a site is. */
export const SiteMap = ({ name, coordinates }: SiteMapProps) => {
  // Reads the window's width while rendering, so a resize counts from the next render on.
  const zoom = getZoomLevel({
    lat: coordinates.latitude,
    milesToShow,
    totalPxWidth: window.innerWidth,
  })
  return (
    <div className={styles.map}>
      <Map
        center={coordinates}
        zoom={zoom}
        markers={[{ coordinates, icon: getActiveMarkerIcon(), title: name }]}
      />
    </div>
  )
}
