/*
 * Shows the map twice: close up on a single marker, and with two markers and the user's position,
 * where the fit decides the view instead of the default zoom.
 */
import { getActiveMarkerIcon } from './getActiveMarkerIcon'
import { getInactiveMarkerIcon } from './getInactiveMarkerIcon'
import { Map } from './Map'

const harbour = { latitude: 51.5136, longitude: -0.1365 }
/**
 * Doesn't count for the fit: its latitude of 51.517 lies north of both markers, at 51.5136 and
 * 51.5061.
 */
const position = { latitude: 51.517, longitude: -0.129 }
const bridge = { latitude: 51.5061, longitude: -0.1163 }

export const gallery = {
  title: 'Map',
  states: {
    'One site': () => (
      <Map
        height="20rem"
        zoom={14}
        center={harbour}
        markers={[{ coordinates: harbour, icon: getActiveMarkerIcon() }]}
      />
    ),
    'All places and the user': () => (
      <Map
        height="20rem"
        center={harbour}
        positionCoordinates={position}
        markers={[harbour, bridge].map(coordinates => ({
          coordinates,
          icon: getInactiveMarkerIcon(),
        }))}
        fitMapToMarkers
      />
    ),
  },
}
