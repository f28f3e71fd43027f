import type { GeoCoordinates, Site } from '@/modules/Core/types/Site'

const toRadians = (degrees: number) => (degrees * Math.PI) / 180

/** As the crow flies, on a round earth; only good for comparisons. */
const getDistance = (from: GeoCoordinates, to: GeoCoordinates) => {
  const half = (a: number, b: number) => Math.sin(toRadians(b - a) / 2) ** 2
  return (
    half(from.latitude, to.latitude) +
    Math.cos(toRadians(from.latitude)) *
      Math.cos(toRadians(to.latitude)) *
      half(from.longitude, to.longitude)
  )
}

/** The nearest site first, those without a place last; all as they are while nobody knows where. */
export const sortSitesByDistance = (sites: Site[], position: GeoCoordinates | null | undefined) => {
  if (!position) return sites
  const distanceTo = ({ geoCoordinates }: Site) =>
    geoCoordinates ? getDistance(position, geoCoordinates) : Number.MAX_VALUE
  return [...sites].sort((a, b) => distanceTo(a) - distanceTo(b))
}
