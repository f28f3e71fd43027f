import { PlaceIllustration } from '@/components/atoms/Illustrations/PlaceIllustration'
import { getActiveMarkerIcon } from '@/components/organisms/Map/getActiveMarkerIcon'
import { getZoomLevel } from '@/components/organisms/Map/getZoomLevel'
import { Map } from '@/components/organisms/Map/Map'
import type { Site } from '@/modules/Core/types/Site'
import styles from './SiteDetails.module.css'

const milesToShow = 4

/** Where a site is, or a picture in place of that. */
export const SiteMap = ({ name, geoCoordinates: coordinates }: Site) => {
  if (!coordinates) return <PlaceIllustration />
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
