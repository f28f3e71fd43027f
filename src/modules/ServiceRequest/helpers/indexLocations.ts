import type { RequestLocation } from '../types/RequestLocation'

/** The tree of a site's places, ready for each question: a site may have tens of thousands. */
export const indexLocations = (locations: RequestLocation[]) => {
  const byId = new Map(locations.map(location => [location.id, location]))
  const roots: RequestLocation[] = []
  const children = new Map<string, RequestLocation[]>()
  for (const location of locations) {
    const parentId = location.parent?.id ?? ''
    const siblings = byId.has(parentId) ? children.get(parentId) : roots
    if (siblings) siblings.push(location)
    else children.set(parentId, [location])
  }

  /** From the building down to the place itself. */
  const getPath = (id?: string): RequestLocation[] => {
    const path: RequestLocation[] = []
    let place = byId.get(id ?? '')
    while (place && !path.includes(place)) {
      path.unshift(place)
      place = byId.get(place.parent?.id ?? '')
    }
    return path
  }
  return { byId, roots, children, getPath }
}

export type LocationIndex = ReturnType<typeof indexLocations>
