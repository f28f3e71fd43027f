/*
 * Shows the map with three sample sites in two states, with the user's position known and unknown.
 * One flag, `isLocated`, drives both the hint under the map and the user's position, so the two
 * cannot disagree.
 */
import type { LangProps } from '@/helpers/languages/types'
import { withModuleLang } from '@/helpers/languages/withModuleLang'
import { getActiveMarkerIcon } from '../Map/getActiveMarkerIcon'
import { getInactiveMarkerIcon } from '../Map/getInactiveMarkerIcon'
import { MapWithMarkerDetails } from './MapWithMarkerDetails'

const position = { latitude: 51.5136, longitude: -0.1365 }

const sites = [
  { id: 'campus', title: 'Haldenvoss Campus', latitude: 51.5187, longitude: -0.1284 },
  { id: 'hospital', title: 'Saltmarsh Hospital', latitude: 51.5062, longitude: -0.1163 },
  { id: 'depot', title: 'North Depot', latitude: 51.5249, longitude: -0.1517 },
]

/**
 * Once `id` and `title` are taken out of a site, the rest is its latitude and longitude, which is
 * what a marker wants as `coordinates`.
 */
const SitesMap = withModuleLang()(({ label, isLocated }: LangProps & { isLocated: boolean }) => (
  <MapWithMarkerDetails
    label={label}
    center={position}
    geolocation={isLocated}
    positionCoordinates={isLocated ? position : undefined}
    activeMarkerIcon={getActiveMarkerIcon()}
    markers={sites.map(({ id, title, ...coordinates }) => ({
      id,
      coordinates,
      icon: getInactiveMarkerIcon(),
      data: { id, title, description: 'Open until 18:00' },
    }))}
  />
))

export const gallery = {
  title: 'Map with details',
  states: {
    'Near the user': () => <SitesMap isLocated />,
    'Nobody knows where': () => <SitesMap isLocated={false} />,
  },
}
