/*
 * Writes out where a request is, in one line.
 */
import type { ServiceRequestItem } from '../types/ServiceRequestItem'

/** "House A / Floor 2 / Room 4 / Campus" */
export const getLocationDisplayName = (request: ServiceRequestItem) => {
  const { building, floor, wing, room, property, site } = request
  // A place without a name becomes [], which flatMap drops.
  return [building, floor, wing, room, property, site]
    .flatMap(place => place?.name || [])
    .join(' / ')
}
