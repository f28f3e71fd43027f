/*
 * Shows the site tiles on a map, each marker carrying its tile for the details. The order of the
 * items matters, as only the first ones are drawn.
 */
import { getActiveMarkerIcon } from '@/components/organisms/Map/getActiveMarkerIcon'
import { getInactiveMarkerIcon } from '@/components/organisms/Map/getInactiveMarkerIcon'
import { MapWithMarkerDetails } from '@/components/organisms/MapWithMarkerDetails/MapWithMarkerDetails'
import type { Label } from '@/helpers/languages/types'
import type { GeoCoordinates } from '@/modules/Core/types/Site'
import type { SiteTile } from './useSiteTiles'

interface SitesMapProps {
  items: SiteTile[]
  position: GeoCoordinates | null | undefined
  label: Label
}

/**
 * The centre of last resort, when neither the user's place nor a marker is known.
 */
const DEFAULT_COORDINATES = { latitude: 51.513604524029695, longitude: -0.12426363599131027 }
const mostMarkers = 25

/** The first sites of the list, which are the nearest ones where the user's place is known. */
export const SitesMap = ({ items, position, label }: SitesMapProps) => {
  const icon = getInactiveMarkerIcon()
  // The list is cut before tiles without coordinates are dropped, so they count too: if 3 of the
  // first 25 have none, 22 markers remain.
  const markers = items.slice(0, mostMarkers).flatMap(({ coordinates, ...data }) => {
    return coordinates ? [{ id: data.id, coordinates, icon, data }] : []
  })
  // A position of null means that it can't be had, and turns geolocation off; undefined means it
  // isn't known yet, and leaves it on.
  return (
    <MapWithMarkerDetails
      label={label}
      center={position ?? markers[0]?.coordinates ?? DEFAULT_COORDINATES}
      markers={markers}
      activeMarkerIcon={getActiveMarkerIcon()}
      positionCoordinates={position ?? undefined}
      geolocation={position !== null}
    />
  )
}
