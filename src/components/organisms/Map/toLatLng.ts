import type { Coordinates } from './MapMarker'

/** A place as the map script writes it. */
export const toLatLng = ({ latitude, longitude }: Coordinates) => ({
  lat: latitude,
  lng: longitude,
})
